namespace Torvane0.Outgame;

/// <summary>What every list of missions does for its rows and for its receive-all button.</summary>
public static class ChallengeActions
{
    /// <summary>Pays a mission, and with it all the others of a list that cannot be loaded again.</summary>
    public static void Receive(ChallengeContentData data, IEnumerable<ChallengeDetailEntity> shown, Action onReceived)
    {
        if (data.Detail is not { } mission || ChallengeService.GetPlayerData(mission.id).IsReceived)
            return;
        if (ChallengeService.IsOver(mission))
        {
            ReceiveTogether([.. ChallengeService.GetAllCanReceives(shown).Union([mission])], onReceived);
            return;
        }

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
    public static void ReceiveAll(IEnumerable<ChallengeDetailEntity> shown, Button button, Action onReceived)
    {
        button.Interactable = false;
        ReceiveTogether(ChallengeService.GetAllCanReceives(shown), onReceived, onDeclined: () => button.Interactable = true);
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

    private static void ReceiveTogether(List<ChallengeDetailEntity> missions, Action onReceived, Action? onDeclined = null)
    {
        if (BlueBallService.WillOverflowBlueBall(missions))
            PopupCommon.ShowBlueBallOverflow(Pay, onDeclined);
        else
            Pay();

        void Pay()
        {
            MultiRewardService.OnReceiveAll(missions);
            onReceived();
        }
    }
}
