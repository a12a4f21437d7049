/*
 * Handles what kills humans or breaks the map. Burst and the NPC clean-up both go through
 * KillAllHumans, which picks its victims by a predicate. Venom is kept as patches in
 * VenomInfoList, and RefreshVenom redraws its layer from them at a fixed interval once InitVenom
 * has started it.
 */
namespace Torvane0.Ingame;

// Explosions, venom, and other ends of humans.
partial class GridController
{
    private const int VenomFrames = 60;

    public void Burst(IReadOnlyList<GridCell> values)
    {
        KillAllHumans(CauseOfDeath.Burst, human => human.CurGrid.IsInGrids(values));
        foreach (var cell in values.Where(cell => _tilemapFragileWall.HasTile(cell)))
            BreakFragileWall(cell);

        // Count calls Bursted on each statue hit, so this line does the breaking as well as the
        // counting. The popup opens only if this burst broke at least one.
        var broken = FragileStatues.FindAll(statue => statue.IsAlive && statue.CurGrid.IsInGrids(values)).Count(statue => statue.Bursted());
        if (broken > 0 && TowerService.SelectedTower?.GameModeType.HasCompletedGimmicks() == true)
            BasePopup.Open<PopupTowerNotify>();
    }

    public void RefreshVenom()
    {
        if (_tilemapVenom is null || !IngameService.HasCompletedCountDown || VenomInfoList.Count == 0)
            return;

        // Read once, so that the clearing and the removal below agree on which patches have
        // expired. A patch whose age just equals its limit has.
        var now = MWUtil.Time.GetUtcNow();
        bool HasExpired(MapEffectInfo patch) => now - patch.TimeAppearAt >= patch.TimeLimit;
        Tile? Venom() => TileManager.GetTileRandom(VenomType);

        // Expired patches are cleared before the remaining ones are laid. In the other order, a
        // cell covered by both an old and a living patch would end up bare.
        _tilemapVenom.RefreshGridTile(VenomInfoList.Where(HasExpired).GenerateAroundCells(), isActive: false, Venom);
        VenomInfoList.RemoveAll(HasExpired);
        _tilemapVenom.RefreshGridTile(VenomInfoList.GenerateAroundCells(), isActive: true, Venom);
    }

    public void KillAllHumans(CauseOfDeath cod, Func<PlayerChara, bool>? validator = null)
    {
        if (!this.IsAlive)
            return;

        // A death may rebuild the list.
        foreach (var human in Humans.ToArray())
        {
            if (human.IsAlive && validator?.Invoke(human) != false)
                human.KillIfEnable(cod, null);
        }
    }

    public void KillAllNPCs(CauseOfDeath cod) => KillAllHumans(cod, human => human.IsNPC);

    /// <summary>Brings a match to its end once the mist has closed on the last few.</summary>
    public void KillAllNPCsIfNeeded()
    {
        // Humans includes the NPCs. With the default of 5, a count of 5 passes and 6 does not; a
        // match without a living barrier counts as closed.
        if (MasterDatas.GetBoolParam("is_enable_kill_npc_all") && _hasBlueCome
            && Humans.Count <= MasterDatas.GetParam("human_count_kill_npc_all", 5) && (!Barrier.IsAlive || Barrier.IsFinished))
        {
            KillAllNPCs(CauseOfDeath.BarrierComplete);
        }
    }

    /// <summary>Whoever hides in the locker that someone enters is pushed out.</summary>
    public void LeaveOtherPlayer(PlayerChara? willEnterPlayer)
    {
        if (!willEnterPlayer.IsAlive)
            return;

        foreach (var human in Humans)
        {
            var isInside = human.IsAlive && human.IsHiddenInBox && human.CurGrid.IsSameGrid(willEnterPlayer.CurGrid);
            if (!isInside || human.IsSameChara(willEnterPlayer))
                continue;

            human.LeaveBoxByOthers();
            if (willEnterPlayer == MyChara)
                willEnterPlayer.AddResultChallenge(TaskChallenge.Kick, 1);
        }
    }

    private void InitVenom()
    {
        if (_tilemapVenom is not null && MWResourceCommon.DownloadCompleted)
            EveryFrames(VenomFrames, RefreshVenom);
    }

    /// <summary>
    /// The whole layer answers queries while its slices do the drawing, so the tile must go from
    /// both. A raised block exists only if the 3D walls were built.
    /// </summary>
    private void BreakFragileWall(GridCell cell)
    {
        _tilemapFragileWall?.SetTile(cell, null);
        foreach (var slice in _fragileWallTilemapRenderers)
            slice.Tilemap.SetTile(cell, null);
        if (_wallBlockDic.Remove(cell.Position, out var block))
            block.Node.Destroy();
    }
}
