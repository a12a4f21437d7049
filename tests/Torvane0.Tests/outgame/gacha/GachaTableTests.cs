/*
 * Checks what the gacha popups list and what the pull history keeps. The percentage tests build
 * prizes with Skin and compare the computed rows directly, with no popup open. The history and
 * appeal tests write to or read from the stored player tables, so their results depend on the
 * filters, the clean-up on load and the flag saved on closing.
 */
namespace Torvane0.Tests;

using static GachaPercentageDataType;

public sealed class GachaTableTests : UiGameTest
{
    public GachaTableTests() => UseShippedMasters();

    [Fact]
    public void PrizesAreListedByRarity_UnderHeadersThatAddUpTheirShares()
    {
        // The weights add up to 8, so weight 1 gives 12.5, weight 2 gives 25 and weight 4 gives
        // 50. Skin 3 has an image cell as a pick-up, while skin 2 under the same header has text
        // only.
        GachaDetailEntity[] prizes = [Skin(2, weight: 2), Skin(25, weight: 1), Skin(3, weight: 4, isPickUp: true), Skin(26, weight: 1)];

        var rows = PopupGachaPercentage.CalcPercentageDatasList([prizes, []], isGuarantee: false);
        Assert.Equal(
            [
                (Header, 0, 25), (CellWithImage, 25, 12.5), (CellWithImage, 26, 12.5),
                (Header, 0, 75), (CellWithImage, 3, 50), (CellTextOnly, 2, 25),
            ],
            rows[0].Select(row => (row.CellType, row.RewardValue, row.Percentage)));
        Assert.Empty(rows[1]);
        Assert.All(PopupGachaPercentage.CalcPercentageDatasList([prizes], isGuarantee: true)[0], row => Assert.Equal(0, row.Percentage));
    }

    [Fact]
    public void AnAppearTableSharesEachClassOut_AndFourStarsHaveTheirOwnHeader()
    {
        // A class rate is split among the prizes of that class: 8 over skins 25 and 26 gives 4
        // apiece. Skin 2 belongs to a class with no rate here and takes 90, which is what 8 and 2
        // leave of 100.
        var rates = new PetGachaAppearTableEntity { normal_3 = 8, normal_4 = 2 };
        GachaDetailEntity[] prizes =
        [
            Skin(25, kind: GachaRarityType.Normal3), Skin(26, kind: GachaRarityType.Normal3),
            Skin(37, kind: GachaRarityType.Normal4), Skin(2),
        ];

        var rows = PopupGachaPercentage.CalcPercentageDatasList([(rates, prizes)], isGuarantee: false)[0];
        Assert.Equal([2, 2, 8, 4, 4, 90, 90], rows.Select(row => row.Percentage));
    }

    [Fact]
    public void EveryShippedPriceDrawsFromTheGroupsThatItsRateTableShows() => Assert.All(MasterDatas.List<GachaTermEntity>(), term =>
        Assert.All(
            Enum.GetValues<PayTypeGachaPercentage>().Select(term.GroupIds).Where(groups => groups.Length > 0),
            groups => Assert.Equal(term.PurchaseGachaGroupIds, groups)));

    [Fact]
    public void TheHistoryShowsTheNewestHundredOfItsKind_LessTheHiddenOnes_WhateverPlayIsRunning()
    {
        PlayerDatas.List<PlayerGachaHistoryEntity>().AddRange(Enumerable.Range(1, 400).Select(i => new PlayerGachaHistoryEntity
        {
            ItemParam = i,
            ConsumeType = i % 2 == 0 ? GachaConsumeType.Coin : GachaConsumeType.BlueBall,
            GachaTermId = i % 30,
            IsHidden = i > 280,
            IsHeld = i > 300,
        }));

        // Held pulls are passed over before the hundred is counted, hidden ones only after it.
        // Coin pulls 300 down to 102 make up the hundred, then 300 to 282 drop out as hidden,
        // which leaves 90 starting at 280.
        var coins = PopupGachaHistory.Select([GachaConsumeType.Coin], -1);
        Assert.Equal((90, 280, 102), (coins.Count, coins[0].ItemParam, coins[^1].ItemParam));
        // An empty list of kinds filters nothing out: the ten matches are the BlueBall pulls 7, 37
        // and so on up to 277.
        Assert.Equal(10, PopupGachaHistory.Select([], 7).Count);
    }

    [Fact]
    public void ALoadDropsOldPullsAndThoseThatAnEndedPlayLeft_ButNoneThatIsOwed()
    {
        PlayerGachaHistoryEntity Pull(int id, bool isHidden, bool isHeld, int days = 0) => new()
        {
            ItemParam = id,
            Time = Now.AddDays(-days).ToUnixTime(),
            ConsumeType = GachaConsumeType.NoCost,
            IsHidden = isHidden,
            IsHeld = isHeld,
        };
        // Pull 2 goes because it is hidden and not held, pull 4 because of its age. Being held
        // keeps 3 and 5 in spite of either.
        PlayerDatas.List<PlayerGachaHistoryEntity>().AddRange(
            [Pull(1, false, false), Pull(2, true, false), Pull(3, true, true), Pull(4, false, false, days: 51), Pull(5, false, true, days: 51)]);

        SaveAndReload();

        Assert.Equal([1, 3, 5], PlayerDatas.List<PlayerGachaHistoryEntity>().Select(pull => pull.ItemParam));
    }

    [Fact]
    public void ClosingAnAppealIsRemembered_AndATermWithoutPickUpsHasNone()
    {
        var term = GachaService.GetCurrentGachaTerms().First(term => term.GetPickUpSkinIds().Length > 0);
        Assert.Null(PopupGachaAppeal.ShowIfEnable(MasterDatas.List<GachaTermEntity>().Get(2)));

        PopupGachaAppeal.ShowIfEnable(term);
        Settle();
        Tap("閉じる");
        Reload();
        Assert.True(PlayerDatas.List<PlayerGachaAppealEntity>().Get(term.id).IsNeverShow);
    }

    private static GachaDetailEntity Skin(int id, int weight = 0, bool isPickUp = false, GachaRarityType kind = GachaRarityType.Normal1) =>
        new() { _item_type = "Skin", item_value = id, percentRaw = weight, is_pick_up = isPickUp ? 1 : 0, appear_rarity = (int)kind };
}
