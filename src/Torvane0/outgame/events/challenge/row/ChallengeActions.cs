namespace Torvane0.Outgame;

/// <summary>What every list of missions does for its rows and for its receive-all button.</summary>
public static class ChallengeActions
{
    public static void Receive(ChallengeContentData data, Action onReceived)
    {
        if (data.Detail is not { } mission || ChallengeService.GetPlayerData(mission.id).IsReceived)
            return;
        RewardApplyService.ApplyAndShowResultIfEnable(
            mission.RewardType,
            [mission.RewardValue],
            onAppliedReward: () =>
            {
                PopupGachaSkinMax.ReceiveChallenge(mission);
                onReceived();
            },
            settle: () => ChallengeService.MarkReceived(mission)).Forget();
    }

    /// <summary>The button stays off until its list is loaded again, unless the player thinks better of wasting blue balls.</summary>
    public static void ReceiveAll(ChallengeEntity? sheet, Button button, Action onReceived)
    {
        button.Interactable = false;
        var missions = ChallengeService.GetAllCanReceives(sheet);
        if (BlueBallService.WillOverflowBlueBall(missions))
            PopupCommon.ShowBlueBallOverflow(Pay, () => button.Interactable = true);
        else
            Pay();

        void Pay()
        {
            MultiRewardService.OnReceiveAll(missions);
            onReceived();
        }
    }

    /// <summary>Leads to where the row's mission is played. Opening a link is itself the mission.</summary>
    public static void Follow(ChallengeContent row)
    {
        if (row.Data.Value.Detail is not { } mission)
            return;
        if (mission.Task != TaskChallenge.GotHyperLink)
        {
            mission.TransitionTo().TransitionWithParams(mission.TransitionParams.IntArray());
        }
        else if (MasterDatas.List<HyperLinkEntity>().FindById(mission.TaskParams().FirstOrDefault()) is { } link)
        {
            Device.OpenUrl(link.url);
            PlayerDatas.AddChallengeProgress(TaskChallenge.GotHyperLink, link.id, 1);
            PlayerDatas.SaveAsync<PlayerChallengeDetailEntity>().Forget();
            Fill(row, mission, row.Delegate);
        }
    }

    public static void Fill(ChallengeContent row, ChallengeDetailEntity mission, IChallengeContentDelegate? host)
    {
        row.Delegate = host;
        row.Data.OnNext(new(mission, ChallengeContent.GetStateType(mission)));
    }
}
