/*
 * Takes an NPC from a noticed object to the end of its act. ArrivedGimmick checks that the object
 * is still near, raises IsUpdating and starts the act, and repeated calls of UpdateAction then
 * move State on step by step. Boxes pass through Arrived, Opening and Opened, lockers through
 * Arrived, Hiding and Exit, while a checked spot has a single timed look. Every path ends in
 * Clear, which drops the found objects and lowers IsUpdating so that UpdateObserve can search
 * again.
 */
using static Torvane0.Ingame.GimmickActionState;

namespace Torvane0.Ingame;

/// <summary>Opens boxes, searches spots and hides in lockers, as fast as a player would.</summary>
public sealed partial class NPCGimmickActUpdater(PlayerChara chara, GimmickFindType findType = GimmickFindType.All) : IGimmickActUpdater
{
    /// <summary>
    /// About 28.8 a second, so a box with a ProgressMaxValue of 100 takes roughly 3.5 seconds.
    /// </summary>
    private const float ProgressPerSecond = 0.48f / 0.01666f;
    private const float PushedOutSeconds = 0.1f;

    private LongTapObject? _foundBox;
    private HideBox? _foundHideBox;
    private CheckedObject? _foundCheckedObject;
    private int _hidedFrame;
    private float _hidingDuration;
    private float _longTapTime;
    private float _lookTime;

    public GimmickActionState State { get; private set; }
    public bool IsGimmickGrid => State != None;
    public bool IsUpdating { get; private set; }
    public bool IsActive => true;

    /// <summary>
    /// Null when the object is gone. The distance test in ArrivedGimmick is then false, so the act
    /// starts all the same and UpdateAction winds it up.
    /// </summary>
    private GridCell? FoundCell => State switch
    {
        FoundLocker => _foundHideBox.IfAlive()?.CurGrid,
        FoundCheckedObject => _foundCheckedObject.IfAlive()?.CurGrid,
        _ => _foundBox.IfAlive()?.CurGrid,
    };

    public void ArrivedGimmick()
    {
        if (IsUpdating)
            return;

        // It may have walked on since, at the end of its last road.
        if (FoundCell?.SqrDistanceTo(chara.CurGrid) > 1)
        {
            // A cell sharing an edge has a squared distance of 1 and passes; a diagonal one has 2
            // and is given up.
            Clear();
            return;
        }

        IsUpdating = chara.IsNPCGimmickTouchingNow = true;
        switch (State)
        {
            case FoundTreasure or FoundVirusBox:
                State = State == FoundTreasure ? ArrivedTreasure : ArrivedVirusBox;
                if (_foundBox.IsAlive)
                    TurnTo(_foundBox.CurGrid);
                break;
            // A locker that is gone or refuses matches no case, so State stays FoundLocker with
            // IsUpdating raised.
            case FoundLocker when _foundHideBox.IsAlive && _foundHideBox.CanAction(chara):
                chara.PlayStopAnimationIfEnable(Direction.Up, MoveObject.StopAnimType.OnAction);
                State = ArrivedLocker;
                break;
            case FoundCheckedObject:
                Look();
                break;
        }
    }

    public void UpdateAction()
    {
        switch (State)
        {
            // A box that vanished fails this guard and falls to the last case, which clears.
            case ArrivedTreasure or ArrivedVirusBox when _foundBox.IsAlive:
                _longTapTime = _foundBox.ProgressMaxValue;
                State = State == ArrivedTreasure ? OpeningTreasure : OpeningVirusBox;
                break;
            case OpeningTreasure or OpeningVirusBox:
                OpenBox();
                break;
            case ArrivedLocker:
                EnterLocker();
                break;
            // FoundLocker comes here after a refused arrival. The hiding time left from before is
            // zero or less, so the next tick leads to ExitLocker and on to Clear.
            case FoundLocker or HidingInLocker:
                StayHidden();
                break;
            case ExitLocker:
                LeaveLocker();
                break;
            // The guard itself does the countdown, so it must run just once per call.
            case LookCheckedObject when (_lookTime -= Time.Delta) <= 0:
            case ArrivedTreasure or ArrivedVirusBox or OpenedTreasure or OpenedVirusBox:
                Clear();
                break;
        }
    }

    private void TurnTo(GridCell cell) => chara.PlayStopAnimation(cell.CalcDirectionSimple(chara.CurGrid));

    /// <summary>
    /// The time is cut to whole seconds, 1.9 becoming 1. State is set before the spot is tested, so
    /// a vanished spot still runs out its time and clears.
    /// </summary>
    private void Look()
    {
        (State, _lookTime) = (LookCheckedObject, (int)MasterDatas.GetParam("npc_checked_to_time", 1));
        if (!_foundCheckedObject.IsAlive)
            return;

        TurnTo(_foundCheckedObject.CurGrid);
        chara.TapToCheckItem(_foundCheckedObject);
    }

    private void OpenBox()
    {
        // A box that vanishes half-way counts as opened, but its callback is not run.
        if (_foundBox.IsAlive)
        {
            if ((_longTapTime -= Time.Delta * ProgressPerSecond) >= 0)
                return;
            _foundBox.OnCompleteCB?.Invoke(chara);
        }

        State = State == OpeningTreasure ? OpenedTreasure : OpenedVirusBox;
    }

    private void EnterLocker()
    {
        // Action comes last because it does the entering; the tests before it must have passed.
        if (!_foundHideBox.IsAlive || chara.IsHiddenInBox || !_foundHideBox.Action(chara))
        {
            Clear();
            return;
        }

        chara.TouchHideBox(_foundHideBox);
        (State, _hidingDuration) = (HidingInLocker, chara.IsLogging ? Rng.Range(2f, 4f) : Rng.Range(5f, 15f));
    }

    private void StayHidden()
    {
        // The flag is used up here, and whatever time was left shrinks to a tenth of a second.
        if (chara.IsLeavedByOthers)
            (chara.IsLeavedByOthers, _hidingDuration) = (false, PushedOutSeconds);
        if ((_hidingDuration -= Time.Delta) < 0)
            State = ExitLocker;
    }

    private void LeaveLocker()
    {
        // A swinging door refuses whoever is inside, and nothing would ever ask it again.
        if (_foundHideBox is { IsAlive: true, IsAnimNow: true } && chara.CurState is CharaState.Hidden or CharaState.ReadyToHide)
            return;

        // Someone who never got in, or is already out, skips the door and the rest period and is
        // only cleared.
        if (_foundHideBox.IsAlive && chara.IsHiddenInBox)
        {
            _foundHideBox.Action(chara);
            chara.TouchHideBox(_foundHideBox);
            (_hidedFrame, _hidingDuration) = (Time.Frame, 0);
        }

        Clear();
    }

    /// <summary>
    /// _hidedFrame is left alone, since FindLocker still needs it to time the rest.
    /// </summary>
    private void Clear()
    {
        (_foundBox, _foundHideBox, _foundCheckedObject, State) = (null, null, null, None);
        IsUpdating = chara.IsNPCGimmickTouchingNow = false;
    }
}
