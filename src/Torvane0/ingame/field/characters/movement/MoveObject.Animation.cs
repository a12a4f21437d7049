/*
 * Turns a facing and a keyword into an animation state, and guards which poses may replace the
 * current one. The stop and walk methods check and set CurState, then go through PlayAnimation,
 * which records the facing and the cell before it calls PlayState. PlayKilledAnimation skips that
 * path and leaves both as they are. PlayState is virtual, so a subclass can let more follow the
 * pose.
 */
namespace Torvane0.Ingame.Gimmick;

partial class MoveObject
{
    public const string AnimationKeyWalk = "walk";
    public const string AnimationKeyStop = "stop";

    private static readonly Dictionary<(Direction, string), string> StateNames = [];

    public enum StopAnimType { Default, OnInit, OnAction }

    /// <summary>None on a walker that has no poses, such as a shelf.</summary>
    public Animator? Animator => field ??= GetComponent<Animator>();

    public Direction LastWalkedDir
    {
        get;
        // None is ignored, so the last real direction stays.
        set => field = value == Direction.None ? field : value;
    }

    /// <summary>Turns, settles on the nearest cell and plays "direction_keyword". No direction means the present facing.</summary>
    public void PlayAnimation(Direction direction, string keyword)
    {
        if (direction == Direction.None)
            direction = CurGrid.Direction;
        if (direction == Direction.None)
            return;

        LastWalkedDir = direction;
        CurGrid = new GridCell(AnchoredPosition, direction);
        PlayState(StateName(direction, keyword));
    }

    public virtual void PlayStopAnimation(Direction direction) => PlayAnimation(direction, AnimationKeyStop);

    public void PlayStopAnimationIfEnable(Direction direction, StopAnimType type = StopAnimType.Default)
    {
        bool isStopped = CurState == CharaState.Stop;
        // This holds for OnInit too: a walker stopped with LastWalkedDir Down ignores another
        // request for Down.
        if (IsDead || (isStopped && LastWalkedDir == direction))
            return;

        // OnAction may end a running action, but not a stay at a locker; OnInit passes both this
        // and the facing test.
        bool isBusy = IsAtLocker || (type == StopAnimType.Default && CurState == CharaState.Action);
        bool isFacingAlready = isStopped && direction != Direction.None && direction == CurGrid.Direction;
        if (type != StopAnimType.OnInit && (isBusy || isFacingAlready))
            return;

        CurState = CharaState.Stop;
        PlayStopAnimation(direction);
    }

    public void PlayWalkAnimation(Direction direction)
    {
        // A killed or hiding walker must not fall back into Walk through a late movement call.
        if (direction == Direction.None || CurState is CharaState.Killed or CharaState.ReadyToHide or CharaState.Hidden)
            return;

        CurState = CharaState.Walk;
        PlayAnimation(direction, AnimationKeyWalk);
        Trolley.IfAlive()?.Play();
        if (IsHumanTeam)
            SlippedDirection = direction;
    }

    public void PlayKilledAnimation()
    {
        if (Node.ActiveInHierarchy)
            PlayState(CharaClips.Dead);
    }

    /// <summary>
    /// Each pair is formatted once and then shared by all walkers.
    /// </summary>
    public static string StateName(Direction direction, string keyword) =>
        StateNames.TryGetValue((direction, keyword), out string? name)
            ? name
            : StateNames[(direction, keyword)] = $"{direction.ConvertToString()}_{keyword}";

    protected virtual void PlayState(string state) => Animator?.Play(state);
}
