/*
 * Runs the three master data validators on the shipped tables and on small tables with known
 * faults. Each validator reads tables that the test has set beforehand and returns a success flag
 * with a message, which is empty on success and otherwise holds one line per fault, each ending in
 * a line break.
 */
namespace Torvane0.Tests;

public class MasterDataValidatorTests : GameTest
{
    private readonly OutgameDebugMasterDataValidator _validator = new();

    [Fact]
    public void TheShippedTablesPass()
    {
        UseShippedMasters();
        Assert.All(
            [_validator.ValidateSkin(), _validator.ValidateGati(), _validator.ValidateChallengeDetail()],
            verdict => Assert.Equal((true, ""), verdict));
    }

    [Fact]
    public void OnlyOfficialSkinsWithoutVariantsMustDifferByName()
    {
        // The A pair is reported although its PlayerId values differ. The B pair, with PlayerId
        // "0", is not. Skin 6 has a ChangeSkinId, so it is no duplicate of 5, but its missing
        // count is reported.
        MasterDatas.SkinDictionary = new SkinEntity[]
        {
            new() { id = 1, Name = "A", PlayerId = "x" }, new() { id = 2, Name = "A", PlayerId = "y" },
            new() { id = 3, Name = "B", PlayerId = "0" }, new() { id = 4, Name = "B", PlayerId = "0" },
            new() { id = 5, Name = "C", PlayerId = "x" }, new() { id = 6, Name = "C", PlayerId = "x", ChangeSkinId = 1 },
        }.ToDictionary(skin => skin.id);
        Assert.Equal((false, "skin_costume: Name[A]が[2]件存在\nskin_costume: カラバリ有りスキン[6]の重複数未設定\n"), _validator.ValidateSkin());
    }

    /// <summary>
    /// Levels 0 to 3 give two faults, since level 4 is missing and 0 is out of range. A fifth level
    /// gives only the count fault.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 2, 3, 4 }, "")]
    [InlineData(new[] { 0, 1, 2, 3 }, "gati_blue_detailにヴォルゲID[7]/Lv[4]のレコードが存在しない\ngati_blue_detail[1]のLv.が[0]（不整値）\n")]
    [InlineData(new[] { 1, 2, 3, 4, 5 }, "ヴォルゲID[7]に紐づくgati_blue_detailレコード数が[5]\n")]
    public void AMonsterNeedsItsFourLevels(int[] levels, string expected)
    {
        var speed = AddMaster(new GatiBlueSpeedEntity());
        AddMaster([.. levels.Select(level => new GatiBlueDetailEntity { BlueId = 7, Lv = level, GatiBlueSpeedId = speed.id })]);
        var group = new GatiBluePartyGroupDTO(new GatiBlueEntity { BlueId = 7 });
        // The same group is listed twice, yet the expected text names each fault once.
        GatiService.GatiBlueDtoList = [new([]) { PartyGroupList = { group, group } }];
        Assert.Equal((expected == "", expected), _validator.ValidateGati());
    }

    [Fact]
    public void ASheetsGoalAndEachRewardAreChecked()
    {
        // The CompSeason row asks for 3 clears while only two other rows share its sheet. Row 2
        // names a word that isn't registered, and row 3 sets no reward.
        AddMaster(
            new ChallengeDetailEntity { ChallengeId = 9, Task = TaskChallenge.CompSeason, Goal = 3, RewardValue = 1 },
            new ChallengeDetailEntity { ChallengeId = 9, RewardType = RewardType.Word, RewardValue = 5 },
            new ChallengeDetailEntity { ChallengeId = 9 });
        Assert.Equal(
            "challenge_detail_3: チャレンジID[9]の全クリアgoal数が不整合\nchallenge_detail_3: id[2]の報酬ワードデータが未登録\n"
            + "challenge_detail_3: id[3]の報酬が未設定\n",
            _validator.ValidateChallengeDetail().errorMessage);
    }
}
