/*
 * Runs the field's work for each frame and keeps its lists of characters up to date. OnUpdate
 * first rebuilds those lists if a request is waiting in CurrentRefreshPlayerListType, because the
 * key count after it sums over Humans; trolley order and the wall array follow, then, once the
 * countdown is over, the debug tint and any monster that is due. When the master changes,
 * OnMasterSwitched sets _nextTurnFrom, and the queue of monsters is not touched until that time
 * has passed.
 */
namespace Torvane0.Ingame;

// The field's own frame.
partial class GridController
{
    private const double ArrivalSeconds = 1;

    private static readonly Color DamageTint = new(1, 0, 0);

    /// <summary>
    /// Latched by RefreshPlayers and not cleared when the monsters are gone, so Survivors does not
    /// go back to counting the dead.
    /// </summary>
    private bool _hasBlueCome;
    private double _nextTurnFrom;

    /// <summary>What the last master has made for a monster's turn may still be on its way to the new one.</summary>
    public void OnMasterSwitched()
    {
        _nextTurnFrom = Time.Now + ArrivalSeconds;
        if (Multiplayer.IsMasterClient)
            Humans.Concat(Enemies).ToList().ForEach(static chara => chara.TakeOverPlace());
    }

    public void RefreshPlayers()
    {
        if (!this.IsAlive)
            return;

        _hasBlueCome |= IsExistsBlue;
        var charas = GetComponentsInChildren<PlayerChara>();
        Refill(Humans, charas.Where(chara => chara.IsHumanTeam));
        Refill(Enemies, charas.Where(chara => chara.IsBlueTeam));
        Refill(Survivors, RandomUtil.Shuffle(charas.Where(IsSurvivor)));
        // Needs Humans and Enemies already refilled above, as the iron balls and Blues below need
        // Enemies.
        Refill(GatiPlayers, Humans.Concat(Enemies).Where(chara => chara.IsGatiPlayer));
        Refill(_ironBalls, Enemies.Where(chara => chara.IsIronBallNow));
        Refill(Blues, Enemies.Where(chara => !chara.IsIronBallNow));
        MaxHumanCountOnMatch = Math.Max(MaxHumanCountOnMatch, Humans.Count);
    }

    protected override void OnUpdate()
    {
        // However many requests arrive between two frames, the lists are rebuilt once, as a later
        // reason just overwrites an earlier one.
        if (CurrentRefreshPlayerListType != RefreshPlayerListType.None)
        {
            RefreshPlayers();
            CurrentRefreshPlayerListType = RefreshPlayerListType.None;
        }

        SortStationTrolleys();
        CountBlueKeys();
        UpdateWallObjects();
        if (IngameService.HasCompletedCountDown)
        {
            UpdateDamageAreaVisible(IngameService.IsResultShown);
            UpdateAddBlueByGameTimeIfNeeded();
        }

        IngameService.IsCheckStatusFrontHalf = !IngameService.IsCheckStatusFrontHalf;
        _rain.IfAlive()?.Data.Value =
            new RainData(IngameService.HasCompletedCountDown && (!IngameService.IsResultShown || IngameCharaService.IsWatchModeNow));
    }

    protected override void OnCamerasMoved() => UpdateTilemapsActive();

    /// <summary>
    /// The list is cleared before the query runs, so a lazy query must not read from the list that
    /// it fills.
    /// </summary>
    private static void Refill(List<PlayerChara> list, IEnumerable<PlayerChara> charas)
    {
        list.Clear();
        list.AddRange(charas);
    }

    // Until the first monster comes, even the dead count.
    private bool IsSurvivor(PlayerChara chara)
    {
        var isStaying = chara.PastTimeWillLogout < 0 && !chara.IsPlayerIdMissing();
        // In the first kind of mode the team and _hasBlueCome play no part, and a dead player
        // still counts if a next skin can revive them. In the others, being dead or about to log
        // out matters only once _hasBlueCome is set.
        return IngameService.CurrentGameMode.WithChangeBlue()
            ? isStaying && chara.IsGatiPlayer && !chara.IsGatiPartyNpc && (!chara.IsDead || chara.CanReviveToNextSkin)
            : chara.IsHumanTeam && (!_hasBlueCome || isStaying && !chara.IsDead);
    }

    private void SortStationTrolleys()
    {
        foreach (var end in _railEnds)
            end.StationTrolley.IfAlive()?.RefreshSortOrder(CalcSortOrder(end.CurGrid.Y) + OrderPerRow);
    }

    private void CountBlueKeys()
    {
        var held = 0;
        foreach (var human in Humans)
            held += human.IsAlive ? human.BlueKeyCount : 0;
        // The total is a high-water mark. With living holders of 2 and 1 it becomes 3; if the
        // holder of 2 dies, held drops to 1 and the total stays 3.
        TotalFoundBlueKey = Math.Max(TotalFoundBlueKey, held);
    }

    /// <summary>
    /// Looks at the front of the queue alone and takes at most one monster a frame, so entries must
    /// be queued in order of time: a late one in front holds back those behind it.
    /// </summary>
    private void UpdateAddBlueByGameTimeIfNeeded()
    {
        // A guest strikes a turn off when its monster arrives, so that the next master knows which are still due.
        if (Multiplayer.IsMasterClient && Time.Now >= _nextTurnFrom
            && BlueAppearInfos.TryPeek(out var next) && IngameService.PastTime > next.Time)
            AddBlueWithAnnounce(BlueAppearInfos.Dequeue().BlueEntity, RaiseJoinPlayer);
    }

    private void UpdateDamageAreaVisible(bool isClearMap)
    {
        if (!DebugService.IsBossDamageAreaVisible)
            return;

        // Safe cells are written as well, in white, so that a tint from an earlier frame goes away
        // when the view moves on.
        foreach (var layer in (ReadOnlySpan<Tilemap?>)[_tilemapGround, _tilemapLastSpurt, _tilemapDeath])
        {
            foreach (var cell in layer?.GetTilePositions() ?? [])
                layer!.SetColor(cell, isClearMap || IsInSafeArea(new GridCell(cell)) ? Color.White : DamageTint);
        }

        foreach (var hand in BossHands)
        {
            if (!hand.IsAlive)
                continue;
            _tilemapGround.SetColor(CellUnder(hand), DamageTint);
            _tilemapLastSpurt?.SetColor(CellUnder(hand), DamageTint);
        }
    }
}
