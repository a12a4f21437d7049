/*
 * Counts how long a character stays in mist, venom or a wall and kills it at the limit.
 * RefreshBarrierTime first updates the footing flags, then adds to BarrierTime or resets it, and
 * compares it with TimeLimitOnBarrier, which depends on the gas mask and that footing. The three
 * limits hold defaults until ReadBarrierLimits replaces them from master data.
 */
namespace Torvane0.Ingame;

partial class PlayerChara
{
    public const float DEFAULT_TIME_LIMIT_ON_BARRIER_NORMAL = 10;
    public const float DEFAULT_TIME_LIMIT_ON_BARRIER_GASMASK = 20;
    public const float DEFAULT_TIME_LIMIT_ON_BARRIER_VENOM = 5;

    private float _timeLimitOnBarrierNormal = DEFAULT_TIME_LIMIT_ON_BARRIER_NORMAL;
    private float _timeLimitOnBarrierGasmask = DEFAULT_TIME_LIMIT_ON_BARRIER_GASMASK;
    private float _timeLimitOnBarrierVenom = DEFAULT_TIME_LIMIT_ON_BARRIER_VENOM;

    /// <summary>Seconds spent without a break in the mist, in venom or inside a wall.</summary>
    public float BarrierTime { get; set; }

    public bool IsStandingOnBarrier { get; private set; }
    public bool IsStandingOnWall { get; private set; }
    public bool IsStandingOnVenom { get; private set; }

    /// <summary>The <see cref="BarrierTime"/> at which this character dies.</summary>
    public float TimeLimitOnBarrier =>
        ApplicationExtension.CanShowDebugTools && IsMe && DebugService.MapGimmick.MyBarrierLifeTime is > 0 and var forced ? forced
        : PassiveStatus.HasStatus(PassiveStatusType.ToleranceToBarrier) ? _timeLimitOnBarrierGasmask
        : IsStandingOnVenom && Field?.VenomType == VenomType.Barrier ? _timeLimitOnBarrierVenom
        : _timeLimitOnBarrierNormal;

    private bool IsChoking => IsStandingOnBarrier || IsStandingOnWall || IsStandingOnVenom;

    private void ReadBarrierLimits()
    {
        _timeLimitOnBarrierNormal = MasterDatas.GetParam("barrier_countdown_normal", DEFAULT_TIME_LIMIT_ON_BARRIER_NORMAL);
        _timeLimitOnBarrierGasmask = MasterDatas.GetParam("barrier_countdown_gasmask", DEFAULT_TIME_LIMIT_ON_BARRIER_GASMASK);
        _timeLimitOnBarrierVenom = MasterDatas.GetParam("barrier_countdown_venom", DEFAULT_TIME_LIMIT_ON_BARRIER_VENOM);
    }

    private void RefreshBarrierTime()
    {
        // These exits leave the time and the footing as they were, so a trolley ride pauses the
        // count and does not reset it.
        if (Field is not { } field || IsBossMap || !IngameService.HasCompletedCountDown)
            return;
        if (IsDead || !IsHumanTeam || TrolleyState == TrolleyState.RideNow)
            return;

        RefreshFooting(field);
        // Each call adds one StateCheckInterval, so calls must come at that pace. If a gas mask
        // ends at 12 seconds, the limit drops from 20 to 10, the time is cut to 10 and the
        // character dies in this same check.
        BarrierTime = IsChoking ? Math.Min(BarrierTime + StateCheckInterval, TimeLimitOnBarrier) : 0;
        if (!IsChoking)
            return;

        if (BarrierTime >= TimeLimitOnBarrier)
            KillIfEnable(CauseOfDeath.Barrier);
        SetResultChallenge(TaskChallenge.NoMist, Math.Max(1, GetResultChallenge(TaskChallenge.NoMist)));
    }

    /// <summary>
    /// At most one flag is set: a wall outranks mist, and mist outranks venom.
    /// </summary>
    private void RefreshFooting(GridController field)
    {
        bool wasOnBarrier = IsStandingOnBarrier;
        IsStandingOnWall = IsExistsWall(CurGrid);
        IsStandingOnBarrier = !IsStandingOnWall && field.IsStandingOnBarrierTile(this);
        IsStandingOnVenom = !IsStandingOnWall && !IsStandingOnBarrier
            && field.VenomType == VenomType.Barrier && field.IsStandingOnVenomTile(CurGrid);
        // Only stepping into mist starts a waiting gas mask; walls and venom do not.
        if (IsStandingOnBarrier && !wasOnBarrier && IsVisible)
            PassiveStatus.ActivateIfWaiting(PassiveStatusType.ToleranceToBarrier);
    }
}
