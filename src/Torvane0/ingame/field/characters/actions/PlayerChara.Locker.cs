namespace Torvane0.Ingame;

partial class PlayerChara
{
    private bool _isPenaltyNow;
    private int _statesSincePush = StaleStates;

    /// <summary>A computer human has been pushed out of its locker, and should give up hiding.</summary>
    public bool IsLeavedByOthers { get; set; }

    /// <summary>Until its owner has heard of the push, a copy is still streamed as hidden.</summary>
    private bool IsJustPushedOut => _statesSincePush < StaleStates;

    private static float PenaltySeconds => MasterDatas.GetParam("box_extrusion_penalty");

    public void ReadyToBoxAction()
    {
        if (CurState is not (CharaState.Stop or CharaState.Hidden))
            return;

        PlayStopAnimation(IsHiddenInBox ? Direction.Down : Direction.Up);
        CurState = IsHiddenInBox ? CharaState.ReadyToLeave : CharaState.ReadyToHide;
    }

    /// <summary>Hides, and pushes out whoever was hiding there.</summary>
    public void EnterBox()
    {
        CurState = CharaState.Hidden;
        SetRendererActive(false);
        Field?.LeaveOtherPlayer(this);
    }

    public void LeaveBox(bool isByOthers = false)
    {
        bool isPushedOut = isByOthers && IsHiddenInBox;
        CurState = CharaState.Walk;
        CurGrid = new GridCell(AnchoredPosition, Direction.Down);
        SetRendererActive(true);
        if (isPushedOut)
            TumbleOut();
    }

    public void LeaveBoxByOthers() => LeaveBox(isByOthers: true);

    private void TumbleOut()
    {
        _statesSincePush = 0;
        if (IsNPC)
            (IsLeavedByOthers, NpcSleepTime, IsNPCGimmickTouchingNow) = (true, PenaltySeconds, false);
        else
            OnArrivedAtTargetGridCB += PenaltyPlayer;

        // With a wall right below, the dash would bury the character in it.
        if (!IsWallAhead(Direction.Down))
            Dash(CurGrid.GetNextGrid(Direction.Down));
        PlaySignal(new EmotionWordEntity());
    }

    private void PenaltyPlayer(GridCell cell)
    {
        OnArrivedAtTargetGridCB -= PenaltyPlayer;
        _isPenaltyNow = true;
        After(PenaltySeconds, () => _isPenaltyNow = false);
    }
}
