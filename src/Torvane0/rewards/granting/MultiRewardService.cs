namespace Torvane0.Database.Service;

/// <summary>Receives the rewards of several missions at once, with no confirmations and one popup.</summary>
public static class MultiRewardService
{
    public static void ShowPopReceiveAll(IEnumerable<ChallengeDetailEntity> detailList)
    {
        GAM.I?.PlaySeAsync("se_get_item").Forget();
        PopupMultiReward.ShowAsync(PopupCoin.DefaultTitle, [.. detailList.Select(row => (row.RewardType, row.RewardValue))]).Forget();
    }

    public static void OnReceiveAll(IReadOnlyList<ChallengeDetailEntity> detailList)
    {
        ShowPopReceiveAll(detailList);
        foreach (var mission in detailList)
            PlayerDatas.ApplyReward((int)mission.RewardType, mission.RewardValue);
        PopupGachaSkinMax.ReceiveAllChallenge(detailList);
        // Last, so that the missions' receipts are stored together with what they paid.
        RewardService.SaveData();
    }
}
