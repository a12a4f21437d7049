namespace Torvane0.Ingame;

partial class PlayerChara
{
    private const double InvincibleSecondsAfterRevival = 3;

    /// <summary>So many of an owner's states may date from before he heard of a rescue or a push. While he is away he sends none.</summary>
    private const int StaleStates = 15;

    private int _statesSinceRevival = StaleStates;

    /// <summary>Seconds left of the wait that follows a death, in the modes that have one.</summary>
    public float RevivableTime { get; set; }

    public bool IsRevivedInThisGame { get; set; }
    public Action? OnTimeUpWaitForRevive { get; set; }

    /// <summary>Until its owner has heard of a rescue, a copy is still streamed as dead.</summary>
    private bool IsJustRescued => IsDravikFive && !IsDead && _statesSinceRevival < StaleStates;

    [RemoteCall]
    public void Revive()
    {
        // A rescue may come just after the wait for it is over.
        if (Field is null || (IsMe && IsDravikFive && IngameService.IsResultShown))
            return;

        CurState = CharaState.Stop;
        UpdateMe(Direction.None);
        PlayStopAnimation(Direction.Down);
        (RevivableTime, BarrierTime, _statesSinceRevival) = (0, 0, 0);
        RefreshPlayerListType.Revive.Refresh();
        if (IsMe && !IsRaceOrGati)
        {
            AnnounceRevival();
            IsRevivedInThisGame = true;
        }

        PhotonService.Count_RPC++;
    }

    private static void AnnounceRevival()
    {
        BasePopup.Open<PopupDravikFiveNotify>()?.Init(PopupDravikFiveNotify.NotifyType.Revive);
        PlaySe("se_get_item");
    }

    private void RefreshRevivableTime()
    {
        if (!IsDead || Field is not { } field || !(IsDravikFive || IsRaceOrGati))
            return;

        if (RevivableTime > 0)
        {
            RevivableTime -= StateCheckInterval;
            if (!IsDravikFive || DebugService.IsSkipGameOverWhenNoOtherSurvivors || field.Humans.Exists(CanRescue))
                return;
            RevivableTime = 0;
        }

        OnTimeUpWaitForRevive?.Invoke();
        if (IsRaceOrGati && !IngameService.HasTimedUp)
            BeInvincibleForSeconds(InvincibleSecondsAfterRevival);
        else
            OnTimeUpWaitForRevive = null;
    }

    private static bool CanRescue(PlayerChara human) => human.IsAlive && !human.IsDead && !human.IsDravikFiveEscaped;
}
