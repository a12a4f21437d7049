/*
 * Runs the cycle of a treasure box: a completed progress calls OpenBy, which draws the next type,
 * opens the box and reports it to the character. The box then stays open until the match time
 * passes ClosesAt, when OnUpdate closes it and gives it its next look. The drawn type is held from
 * opening to closing. Openings can also come in through OpenIfEnable alone, with a type drawn
 * elsewhere.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Yields a treasure, stays open for a while and then closes again, perhaps as a special box.</summary>
[Prefab(PrefabsType.gimmick_treasure, BuiltIn = true), Prefab(PrefabsType.gimmick_treasure_gold, BuiltIn = true)]
public sealed partial class TreasureBox : StageGimmick
{
    private const float HoldLength = 40;
    private const float RaceHoldLength = 1;
    private const float ExBossOpenSeconds = 3;

    private GridCell[]? _wideCells;
    private bool _isRaceNow;
    private Type _nextType;

    public enum State { Close, Open }

    public enum Type { Normal, PresentBox, TobrikBox, TobrikBox2, VirusBox }

    /// <summary>Three cells wide.</summary>
    public bool IsExEx { get; set; }

    public State CurState { get; private set; }
    public Type CurType { get; private set; }

    /// <summary>In match time, which runs on for a player who is away.</summary>
    public double ClosesAt { get; set; }

    /// <summary>Seconds until an open box closes.</summary>
    public float RemainTime => (float)(ClosesAt - IngameService.PastTime);

    /// <summary>
    /// A wide box keeps its three cells whether open or closed, cached from the first read. In a
    /// race an open box gives up its cell.
    /// </summary>
    public override GridCell[] CurGrids =>
        IsExEx ? _wideCells ??= CellsAcross(CurGrid, 3)
        : _isRaceNow && CurState == State.Open ? _dummyGridArray
        : base.CurGrids;

    /// <summary>
    /// The opener must face the box from the next cell: from X 3, facing right, it reaches a box at
    /// X 4 in the same row.
    /// </summary>
    public override bool IsAbleToStartProgress(GridCell g) => CurState == State.Close && g.GetNextGrid(g.Direction).IsSameGrid(CurGrid);

    public bool OpenIfEnable(Type nextType)
    {
        // Back from the background, a player hears of its next opening before his own box has closed.
        if (IngameService.GetPastTime() > ClosesAt)
            Close();
        if (CurState == State.Open)
            return false;

        SetState(State.Open);
        _nextType = nextType;
        // With an interval of 20, a box opened at 100 closes once the time is past 120.
        ClosesAt = IngameService.GetPastTime() + (IngameService.CurOfflineMapType.IsExBoss()
            ? ExBossOpenSeconds
            : MasterDatas.GetParam(_isRaceNow ? "interval_race_treasure_box" : "interval_treasure_box", 20));
        return true;
    }

    public void Close()
    {
        if (CurState == State.Close)
            return;

        SetState(State.Close);
        // A special box is always followed by a normal one, whatever was drawn. Only a normal box
        // takes on the drawn type, which may itself be Normal.
        if (CurType != Type.Normal || !IngameService.IsEnablePresentBoxAppeard || IngameService.IsDotMode)
            ChangeToNormal();
        else
            ChangeToSpecialBox(_nextType);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        OnCompleteCB = OpenBy;
        MasterDatas.OnMasterInited(this, () =>
        {
            // Read before ChangeToNormal, which picks the race pictures by it.
            _isRaceNow = IngameService.CurrentGameMode.IsRace();
            ProgressMaxValue = _isRaceNow ? RaceHoldLength : HoldLength;
            IsShowProgress = !_isRaceNow;
            ChangeToNormal();
        });
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // This stays true on each frame after closing; Close returns at once for a closed box, so
        // the look is not changed again.
        if (RemainTime < 0)
            Close();
    }

    private void OpenBy(PlayerChara chara)
    {
        chara.AddResultChallenge(TaskChallenge.NoGimmick, 1);
        var nextType = DrawNextType();
        // A box that is still open refuses, and then nothing is reported or counted.
        if (!OpenIfEnable(nextType))
            return;

        chara.OpenTreasureBox(this, (int)nextType);
        if (nextType is Type.TobrikBox or Type.TobrikBox2)
        {
            var info = IngameCharaService.GetIngamePlayerInfo(chara);
            // Feeds the shared limit that DrawsTobrik checks, so it rises when the type is drawn,
            // not when that box is later opened.
            info.TobrikBoxAppearCount++;
            IngameCharaService.SetIngamePlayerInfo(info);
        }
    }
}
