/*
 * Books the gifts in the player's data and notes them in the result for the popups to read.
 * GrantGifts runs through them in a fixed order, with the gifts that save at the end, so a new
 * gift belongs before those. GrantBossSkin serves both the infection and the tower reward.
 * PayFlight stands apart and pays coins for a lost stage.
 */
namespace Torvane0.Ingame;

// What a result gives besides coins and experience. It is all granted here; the popups after the result only tell of it.
partial class MainController
{
    private const int UnpaidBossRows = 10;

    private static void GrantGifts(CopiedBattleResultEntity result, List<int> carriedSkins)
    {
        if (MasterDatas.GetNameReward(PlayerDatas.PlayerEntity.PlayerName) is { id: > 0 } named)
        {
            result.NameReward = named;
            PlayerDatas.GetOrAdd<PlayerNameRewardEntity>(named.id).IsReceived = true;
            PlayerDatas.ApplyReward((int)named.RewardType, named.RewardValue);
        }

        // Both the number of kills needed and the skin given depend on the skin that the infected
        // player wears.
        if (ThisMatch.Me is { IsInfection: true } chara && chara.KillCount >= InfectionService.GetGoal(chara.SkinId))
            result.InfectionSkin = GrantBossSkin(InfectionService.GetRewardSkinId(chara.SkinId));
        if (ThisMatch.MapType == OfflineMapType.TowerEx && result.IsWin)
            result.TowerExSkin = GrantBossSkin(TowerService.GetNowTowerCurrentFloor().ExRewardSkinId);
        foreach (var skinId in carriedSkins)
            SkinService.AddPlayerSkin(skinId);

        result.TookVirus = !ThisMatch.Mode.WithChangeBlue() && ThisMatch.Tally(TaskChallenge.GetVirus) > 0;
        // Or-ed, so a match without a virus does not clear an infection the player already had.
        PlayerDatas.PlayerEntity.IsInfection |= result.TookVirus;
        RecordWeekdayTreasures(result);

        // Last, because these save at once, and nothing of the result may miss that commit.
        if (result.LateFloor is var (type, value))
            PayLateFloor(result, type, value);
        if (result.ContinuousWinCount > 0 && !ThisMatch.IsOfflineOnly && (ThisMatch.IsSurvival || ThisMatch.IsGati))
            GrantStreakRewards(result);
    }

    private static void GrantStreakRewards(CopiedBattleResultEntity result)
    {
        int[] sets = [IngameResultService.CurrentPermanentConsecutiveWinRewardId, IngameResultService.CurrentLimitedConsecutiveWinRewardId];
        foreach (var id in sets)
        {
            var wins = IngameResultService.GetConsecutiveWinCount(id);
            // Looks at the first unreceived step only, so a result grants at most one step of each
            // set. With 5 wins a step at 3 is granted and one at 7 is passed over, as is a set
            // with nothing left.
            if (IngameResultService.GetUnreceivedConsecutiveWinsRewards(id) is not [var step, ..] || wins < step.WinCount)
                continue;

            IngameResultService.ApplyConsecutiveWinsReward(step.Detail, wins, 1);
            result.StreakRewards.Add(step);
        }
    }

    /// <summary>A skin of which the player can hold no more gives way to another boss's.</summary>
    private static BossSkinGift GrantBossSkin(int skinId)
    {
        var isReplaced = SkinService.HasOverflow(skinId);
        // The id becomes 0 when no boss skin is unlocked. Then nothing is added, but the gift is
        // still returned as replaced.
        if (isReplaced)
            skinId = MasterDatas.List<SkinEntity>().FindAll(skin => skin.IsBossReward && MasterDatas.IsUnlock(skin)).GetRandom()?.id ?? 0;
        if (skinId > 0)
            SkinService.AddPlayerSkin(skinId);
        return new(skinId, isReplaced);
    }

    private static void RecordWeekdayTreasures(CopiedBattleResultEntity result)
    {
        var player = PlayerDatas.PlayerEntity;
        // Only a higher count is a record; an equal one changes nothing.
        if (!ThisMatch.IsWeekday || player.BestWeekdayTreasureCount >= result.TreasureCount)
            return;

        // The old best is copied before it is overwritten: a best of 4 beaten by 6 leaves 4 in the
        // result and 6 with the player.
        result.BeatenTreasureCount = player.BestWeekdayTreasureCount;
        player.BestWeekdayTreasureCount = result.TreasureCount;
    }

    /// <summary>A lost boss stage pays a coin for each row fled.</summary>
    private static void PayFlight(CopiedBattleResultEntity result)
    {
        if (result.IsWin || !MasterDatas.IsUnlock("ex_stage_lose_bonus"))
            return;

        // Fleeing lowers Y, and the first 10 rows are unpaid: Y at -25 pays 15 coins, while Y at
        // -8 would give -2 and is held at 0. Without a player it is 0 too.
        result.FlightCoins = Math.Max(0, -(ThisMatch.Me?.CurGrid.Y ?? 0) - UnpaidBossRows);
        PlayerDatas.PlayerEntity.Coin += result.FlightCoins;
    }
}
