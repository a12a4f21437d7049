
/*
 * Checks that a mission row and a medal reward row show and store the right state. Each test
 * creates the row's node alone and feeds it data, without loading the home scene.
 */
namespace Torvane0.Tests;

public sealed class MissionRowTests : UiGameTest
{
    /// <summary>
    /// Progress is capped at the goal, so 5 of 3 reads 3/3. Below the goal the button depends on
    /// whether there is a screen to go to; at the goal, on the video type and on whether the reward
    /// was received.
    /// </summary>
    [Theory]
    [InlineData(1, false, 0, 0, "1/3", "未受取")]
    [InlineData(1, false, 9, 0, "1/3", "挑戦する")]
    [InlineData(5, false, 9, 0, "3/3", "受け取る")]
    [InlineData(3, false, 0, 1, "3/3", "動画視聴でGET")]
    [InlineData(3, true, 9, 0, "3/3", "受け取り済")]
    public void AMissionShowsTheButtonOfItsState(int progress, bool isReceived, int screen, int video, string figures, string button)
    {
        var mission = AddMaster(new ChallengeDetailEntity
        {
            id = 5,
            Title = "あそぶ",
            Goal = 3,
            RewardType = RewardType.Coin,
            RewardValue = 7,
            _TransitionType = screen,
            video_type = video,
        });
        // Must be filled before GetStateType is called below, since the state depends on this row.
        var row = PlayerDatas.GetOrAdd<PlayerChallengeDetailEntity>(5);
        (row.Progress, row.IsReceived) = (progress, isReceived);

        Node.Create<ChallengeContent>().Data.Value = new(mission, ChallengeContent.GetStateType(mission));
        Settle();

        Assert.Equal(["x7", "あそぶ", figures, button], Texts);
    }

    [Fact]
    public void AReceivedMedalRewardIsStoredAndReported()
    {
        var reward = new GatherRewardData(new GatherRewardEntity { id = 4, gather_id = 2, score = 50, item_type = 1, item_params = "100" });
        var (row, reports) = (Node.Create<GatherMainRewardContent>(), 0);
        row.Init(reward, () => reports++);

        RewardService.Pay(() => row.GetComponentInChildren<RewardThumbnail>()!.OnClick!(true));
        Reload();

        Assert.Contains("50枚", Texts);
        Assert.Equal(1, reports);
        // The stored row is keyed by gather id first and reward id second.
        Assert.True(PlayerDatas.List<PlayerGatherRewardEntity>().Get(2, 4).ReceivedAt > 0);
    }
}
