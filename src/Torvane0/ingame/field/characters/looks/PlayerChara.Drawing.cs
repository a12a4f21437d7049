/*
 * Decides whether and how a character is drawn: its sorting order, visibility, tint and the tilt
 * for the 3D view. RefreshRendererActive combines the screen test with IsOffStage and IsCovered,
 * and passes a change on to the attached effects. PlayState carries each new pose over to the pet
 * and the 3D tilt. RefreshViewMode, for the local player alone, writes the mode into the shared
 * Mode3DService, which the tilt, skin position and tint read.
 */
namespace Torvane0.Ingame;

partial class PlayerChara
{
    private const int TowerBossSortOrder = 10000;

    private static readonly Color Choking = Color.Blue;
    private static readonly Color AwaitingRescue = Color.Cyan;
    private static readonly Color Invincible = Color.Red;

    /// <summary>
    /// A tower boss is drawn at 10000, with its auras and trolley at 10001 and its pet level with
    /// the body.
    /// </summary>
    public override int RefreshSortOrder()
    {
        int order = BlueEntity.IsTowerBoss ? TowerBossSortOrder : SortingOrderByCurrentGrid;
        foreach (var aura in _auras)
            aura.Effect.SortingOrder = order + 1;
        Trolley.IfAlive()?.RefreshSortOrder(order + 1);
        _pet?.SortingOrder = order;
        return RefreshSortOrder(order, IsMe);
    }

    public override void RefreshRendererActive()
    {
        RefreshIsInScreen();
        bool hasChanged = SetRendererActive(IsInScreen() && !IsOffStage() && (IsMe || !IsCovered()));

        // Most of a hundred characters are out of sight, where posing them would be wasted.
        Animator?.Enabled = IsVisible;
        // Effects copy IsVisible only when RefreshStatusParticles runs, so they must be told
        // whenever it flips.
        if (hasChanged)
            RefreshAttachments();
    }

    public override void RefreshFor3D(bool isOn)
    {
        var (scale, rotation) = (LocalScaleFor3D(isOn), LocalRotationFor3D(isOn));
        (_view.LocalScale, _view.LocalRotation) = (scale, rotation);
        _pet?.Tilt(scale, rotation);
        RefreshSkinPosition(Skin.SkinSize);
    }

    public void SetColor(Color color) => _overrideSprite.Renderer.Color = color;

    protected override void PlayState(string state)
    {
        // Asking again for the state that is already coming would restart it, and the pet's
        // animation with it.
        if (Animator?.UpcomingState?.Name == state)
            return;

        base.PlayState(state);
        _pet?.PlayAnimation(state);
        RefreshFor3D(Mode3DService.Instance.IsNow);
    }

    /// <summary>Every other frame.</summary>
    private void RefreshRendererActiveIfDue()
    {
        IsSkipRefreshVisible = !IsSkipRefreshVisible;
        if (IsSkipRefreshVisible)
            RefreshRendererActive();
    }

    /// <summary>
    /// These reasons hide the local player's own character too, unlike those in IsCovered.
    /// </summary>
    private bool IsOffStage() =>
        IsWarpNow || TrolleyState == TrolleyState.RideNow || CurState is CharaState.Hidden or CharaState.ReadyToLeave
        || BlueEntity.IsTowerEnemy
        || (IsIronBallNow && IronBallParams is { IsLoop: false, IsRotate: false, SleepTime: > 0 })
        || (IsHumanTeam && IsPlayerIdMissing() && !IsGatiPartyNpc)
        || (IsDravikFive && IsDravikFiveEscaped)
        || (IngameService.IsResultWin && IsMe && ThisMatch.IsTower && TowerService.SelectedTower?.GameModeType == TowerGameModeType.Ruin);

    /// <summary>
    /// When a leader and two party members rest on one cell, HasInside is true for both members and
    /// only the leader is drawn. Without a Field the roof test counts as false.
    /// </summary>
    private bool IsCovered() =>
        _gatiLeader is { } leader && (leader.IsInfection || leader.HasInside(this)) || Field?.IsUnderTheActiveRoof(CurGrid) == true || IsExistsWall(CurGrid);

    private void RefreshSpriteColor()
    {
        if (Field is not null)
            SetColor(ChooseColor());
    }

    /// <summary>
    /// The first match wins, so a human who is both choking and invincible in a race gets the
    /// choking colour.
    /// </summary>
    private Color ChooseColor() =>
        IsDravikFive && IsDead && RevivableTime > 0 ? AwaitingRescue
        : !IsDead && !IsInfection && IsChoking ? Choking
        : IsRaceOrGati && IsInvincible && !IsInfection ? Invincible
        : IsRemainCoolTimeInfectionNow ? Color.White.WithAlpha(0.2f)
        : !IsMe && Mode3DService.Instance.CanTransparent(Node.Position) ? Color.White.WithAlpha(0.5f)
        : Color.White;

    /// <summary>The view follows the zone that the player stands in. Who watches has the free view, which is the one from above.</summary>
    private void RefreshViewMode()
    {
        if (!IsMe || Field is not { } field)
            return;

        var service = Mode3DService.Instance;
        // The order sets the priority: watching beats a forced mode, a forced mode beats the
        // zones, and a cell in both zones gives TPS.
        var mode = service.TPSCameraParameters switch
        {
            { IsValid: false } => Mode3DType.None,
            _ when IngameCharaService.IsWatchModeNow => Mode3DType.None,
            { AlwaysModeType: not Mode3DType.None and var forced } => forced,
            _ => field.IsInTPS(CurGrid) ? Mode3DType.TPS : field.IsInFPS(CurGrid) ? Mode3DType.FPS : Mode3DType.None,
        };
        if (mode == service.Mode)
            return;

        // Set before the event, so that a handler that looks at the service finds the new mode.
        service.Mode = mode;
        field.OnSwitchMode3D?.Invoke(mode);
    }
}
