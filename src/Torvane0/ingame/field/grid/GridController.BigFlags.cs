namespace Torvane0.Ingame;

// The team event: one flag is up at a time, and the side with more humans round it gains a point at each tick.
partial class GridController
{
    // On the floor, under characters and gimmicks.
    private const int FlagAreaOrder = -10;

    private Tilemap? _flagArea;
    private bool _hasSides;

    /// <summary>The borders of the flags' areas; none before the first download.</summary>
    public BigFlagTileBases? TileBases { get; private set; }

    public void AddBigFlag(BigFlagTile tile)
    {
        if (PrefabsType.gimmick_big_flag.InstantiateThis<BigFlag>(Node) is not { } flag)
            return;

        flag.Init(tile);
        BigFlags.Add(flag);
    }

    /// <summary>Puts up another flag, unless the map has none or nobody in the match is on a side.</summary>
    public void ActivateBigFlagRandom(int ignoredBigFlagId)
    {
        _hasSides = BigFlagService.HasSides;
        if (!_hasSides || BigFlags.Count == 0)
        {
            ActivateBigFlagById(0);
            return;
        }

        if (BigFlags.FindAll(flag => flag.BigFlagId != ignoredBigFlagId).GetRandom() is not { BigFlagId: >= 1 } next)
            return;

        ActivateBigFlagById(next.BigFlagId);
        if (Multiplayer.IsMasterClient)
            MyChara.IfAlive()?.Chat("ドデカ旗が出現しました！".Red(), ChatColorType.Yellow, ChatNotifyType.All);
    }

    public void ActivateBigFlagById(int newBigFlagId)
    {
        MWGameManager.ActiveBigFlagId = newBigFlagId;
        foreach (var flag in BigFlags)
            flag.RefreshActive(newBigFlagId);
        LayFlagArea(0, 0);
        if (Multiplayer.IsMasterClient && Multiplayer.InRoom)
            Multiplayer.CurrentRoom.SetActiveBigFlagId(newBigFlagId);
    }

    /// <returns>-1 outside the area of the flag that is up.</returns>
    public int GetActiveBigFlagIdByGrid(GridCell g)
    {
        foreach (var flag in BigFlags)
        {
            if (flag.IsActive && flag.IsInArea(g))
                return flag.BigFlagId;
        }

        return -1;
    }

    /// <param name="onComplete">Gets how many of the red and of the blue team hold the flag.</param>
    public void RefreshEventTerm(Action<int, int>? onComplete)
    {
        KillAllNPCsIfNeeded();
        var (red, blue) = (CountFlagmen(ZurezovTeam.Red), CountFlagmen(ZurezovTeam.Blue));
        RefreshActiveBigFlag(red, blue);
        RefreshProgressBigFlag(red, blue);
        onComplete?.Invoke(red, blue);
    }

    public void RefreshActiveBigFlag(int redFlagmanCount, int blueFlagmanCount)
    {
        // A host with an older version puts one up on any day.
        if (!Multiplayer.IsMasterClient && Multiplayer.InRoom)
            ActivateBigFlagById(_hasSides ? Multiplayer.CurrentRoom.GetActiveBigFlagId() : 0);

        foreach (var flag in BigFlags)
        {
            flag.RefreshActive(MWGameManager.ActiveBigFlagId);
            flag.RefreshColor(LeadingTeam(redFlagmanCount, blueFlagmanCount));
        }

        LayFlagArea(redFlagmanCount, blueFlagmanCount);
    }

    public void RefreshProgressBigFlag(int redFlagmanCount, int blueFlagmanCount)
    {
        var team = LeadingTeam(redFlagmanCount, blueFlagmanCount);
        if (team == ZurezovTeam.None)
            return;

        var progress = team == ZurezovTeam.Red ? ++BigFlagService.ProgressRed : ++BigFlagService.ProgressBlue;
        if (Multiplayer.IsMasterClient)
            MyChara.IfAlive()?.RPCBigFlagProgress((int)team, progress);
    }

    private static ZurezovTeam LeadingTeam(int red, int blue) =>
        red == blue ? ZurezovTeam.None : red > blue ? ZurezovTeam.Red : ZurezovTeam.Blue;

    private int CountFlagmen(ZurezovTeam team) => MWGameManager.ActiveBigFlagId is >= 1 and var active
        ? Humans.Count(human => human.IsAlive && human.CurTeam == team && human.BigFlagIdOnStanding == active)
        : 0;

    /// <summary>Shows which cells count, in the colour of the team that holds the flag.</summary>
    private void LayFlagArea(int redFlagmanCount, int blueFlagmanCount)
    {
        _flagArea?.Clear();
        if (BigFlags.Find(static flag => flag.IsActive) is { } flag)
            TileBases?.GetTileSet(redFlagmanCount, blueFlagmanCount).LayRound(flag.CurGrid.Position, _flagArea!);
    }

    private void InitBigFlags()
    {
        if (!MWResourceCommon.DownloadCompleted || (TileBases = PrefabsType.BigFlagTileBases.InstantiateThis<BigFlagTileBases>()) is null)
            return;

        TileBases.Init();
        _flagArea = NewLayerBeside(_tilemapGround, "Tilemap_FlagArea", FlagAreaOrder).Tilemap;
        Take<BigFlagTile>().ForEach(AddBigFlag);
        ActivateBigFlagRandom(0);
    }
}
