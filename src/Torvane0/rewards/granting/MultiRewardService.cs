namespace Torvane0.Database.Service;

/// <summary>Receives the rewards of several missions at once, with no confirmations and one popup.</summary>
public static class MultiRewardService
{
    public static void OnReceiveAll(List<ChallengeDetailEntity> detailList)
    {
        var exp = PlayerDatas.PlayerEntity.Exp;
        var got = RewardService.Pay(
            () => detailList.ForEach(ChallengeService.MarkReceived),
            detailList.Select(mission => (mission.RewardType, mission.RewardValue)));
        GAM.I?.PlaySeAsync("se_get_item").Forget();
        PopupMultiReward.ShowAsync(PopupCoin.DefaultTitle, got).Forget();
        PopupLvUp.ShowSince(exp);
        PopupGachaSkinMax.ReceiveAllChallenge(detailList);
    }
}
