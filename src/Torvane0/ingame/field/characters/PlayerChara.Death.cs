/*
 * UpdateKilled looks for a hazard on the character's cell and passes its cause to KillIfEnable,
 * which filters out those who cannot die and lets only the owning client go on. Killed then sets
 * the state, settles the consequences, logs the death and raises OnHumanKilled. Kill credit goes
 * through RPCIncrementKillCount, before the victim's state changes.
 */
namespace Torvane0.Ingame;

partial class PlayerChara
{
    private const string HiddenName = "****";

    public int KillCount { get; set; }

    /// <summary>Holds in races and party battles only.</summary>
    public bool IsInvincible { get; set; }

    public Action<PlayerChara>? OnHumanKilled { get; set; }

    /// <summary>The way in for every kind of death. Only a monster's touch has a killer.</summary>
    public void KillIfEnable(CauseOfDeath cod, PlayerChara? killer = null)
    {
        if (!this.IsAlive || Field is null || IsDead || IsWinner || HasRaceGoaled || IsGatiPartyNpc || !(IsNPC || IsMine))
            return;

        killer = killer.IfAlive();
        // Stands before the ownership check because an NPC owned by another client gets this far
        // too, and the local monster's player should still feel the catch.
        if (killer is { IsMe: true } && IsVisible)
            HandheldExtension.Vibrate();

        // Only the owner decides, so that all clients count the same dead; the others learn of it from the stream.
        if (!IsMine || IsSafeFrom(killer))
            return;

        if (killer is not null && CanKillCountUp(killer))
            killer.RPCIncrementKillCount();
        Killed(cod);
    }

    public void Killed(CauseOfDeath cod)
    {
        if (Field is null || IsDead)
            return;

        CurState = CharaState.Killed;
        // A Photon death skips the drop, the NPC's logout and the challenges, which belong to the
        // client that decided it.
        if (cod != CauseOfDeath.Photon)
            SettleDeath(cod);

        string name = Mode == VorgelGameMode.Wolf ? HiddenName : CharaName;
        GameLogController.Instance.IfAlive()?.AddLog("[死亡] ".Yellow() + name, ChatColorType.White);
        OnHumanKilled?.Invoke(this);
        if (cod == CauseOfDeath.WolfVote && IsMe)
        {
            NotifyMessage("投票されてしまった");
            RPC(nameof(NotifyMessage), CallTarget.Others, "誰かが投票によって脱落");
        }
    }

    /// <summary>
    /// A second call during the protection does not prolong it: 5 seconds asked for after 2 of 3
    /// still end at 3.
    /// </summary>
    public void BeInvincibleForSeconds(double seconds)
    {
        if (IsInvincible)
            return;

        IsInvincible = true;
        After(seconds, () => IsInvincible = false);
    }

    public void RPCIncrementKillCount() => RPC(nameof(NotifySyncKillCount), CallTarget.Others, ++KillCount);

    [RemoteCall]
    public void NotifySyncKillCount(int killCount)
    {
        // Two victims of the same moment each send the total that they know.
        KillCount = IsMine ? KillCount + 1 : killCount;
        PhotonService.Count_RPC++;
    }

    /// <summary>
    /// The local player cannot be caught by a monster that is not visible, tower enemies excepted.
    /// A death without a killer is not stopped by that rule, but riding stops it.
    /// </summary>
    private bool IsSafeFrom(PlayerChara? killer) =>
        (IsMe && (IsRiding || killer is { IsVisible: false, BlueEntity.IsTowerEnemy: false }))
        || (IsDravikFive && IsDravikFiveEscaped)
        || (IsRaceOrGati && IsInvincible);

    /// <summary>Exactly one client credits each kill.</summary>
    private bool CanKillCountUp(PlayerChara killer) => IsMe || (IsLonely && killer.IsMe) || (IsMasterClient && IsMine);

    /// <summary>What only the client that decided the death does.</summary>
    private void SettleDeath(CauseOfDeath cod)
    {
        if (!Mode.IsRace())
            RefreshDeadItem();
        if (IsNPC)
            PrepareLogout();
        if (cod == CauseOfDeath.Blue)
            SetResultChallenge(TaskChallenge.DeadByBlue, 1);
        if (cod != CauseOfDeath.Barrier)
            return;

        // The mist takes both spare lives of a party.
        SetResultChallenge(TaskChallenge.DeadByMist, 1);
        RefreshToQueuedSkin();
        RefreshToQueuedSkin();
    }

    /// <summary>
    /// The first hazard that matches names the cause, so on a deadly tile a monster in the same
    /// cell gets no kill.
    /// </summary>
    private void UpdateKilled()
    {
        if (IsDead || IsHiddenInBox || IsBlueTeam || IsWarpNow || TrolleyState == TrolleyState.RideNow)
            return;
        if (Field is not { } field || !IsDeadly(field))
            return;

        if (IsBossMap && !field.IsInSafeArea(AnchoredPosition))
            KillIfEnable(CauseOfDeath.InExBossKillZone);
        else if (field.IsInDeath(CurGrid))
            KillIfEnable(CauseOfDeath.Death);
        else if (field.IsInDeathInterval(CurGrid))
            KillIfEnable(CauseOfDeath.DeathInterval);
        else if (FindCatcher(field) is { } monster)
            KillIfEnable(monster.BlueEntity.IsTowerEnemy ? CauseOfDeath.Ball : CauseOfDeath.Blue, monster);
    }

    /// <summary>
    /// Nothing kills before the count-down ends. Boss maps and towers then stay deadly until the
    /// result shows; elsewhere it takes a monster, an iron ball or Gati mode.
    /// </summary>
    private static bool IsDeadly(GridController field) => IngameService.HasCompletedCountDown && (IsBossMap || ThisMatch.IsTower
        ? !IngameService.IsResultShown
        : field.IsExistsBlue || field.IsExistsIronBall || Mode == VorgelGameMode.Gati);

    /// <summary>
    /// Facing does not matter, and the first catcher in the field's order is the killer when
    /// several share the cell.
    /// </summary>
    private PlayerChara? FindCatcher(GridController field)
    {
        var cell = CurGrid;
        foreach (var enemy in field.Enemies)
        {
            if (enemy.IsAlive && enemy.CurGrid.IsSameGrid(cell) && enemy.CanCatch)
                return enemy;
        }

        return null;
    }
}
