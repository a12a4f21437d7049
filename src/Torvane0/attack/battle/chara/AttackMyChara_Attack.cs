/*
 * Trades blows between the party and the wall it stands at. A timer in OnUpdate sets the pace: at
 * each attack the wall strikes back first, then Hit rolls the damage, applies it to the wall and
 * plays the effects. Apart from that, the wall's lasting damage hurts the party once a second.
 * Both directions end in TakeDamage, which may cause a death and change the battle before it
 * returns, so Opponent is worked out anew at each use.
 */
namespace Torvane0.Outgame;

/// <summary>The party's exchange of blows with the wall that it holds.</summary>
public sealed class AttackMyChara_Attack : Component
{
    /// <summary>Divided by the attack speed, it is the time between attacks in hundredths of a second.</summary>
    internal const float PeriodScale = 60000;

    /// <summary>
    /// The critical rate is counted in thousandths: with a rate of 250, about one roll in four is
    /// critical.
    /// </summary>
    private const int CriticalScale = 1000;

    private static readonly Color HurtColor = Color.Hex(0x8BAFE5);

    private AttackMyChara_Health _health = null!;
    private AttackMyChara _myChara = null!;
    private float _timer;

    private static DebugService.AttackParam Switches => DebugService.Attack;
    private bool IsStanding => _health.Data.Value.Hp > 0;

    /// <summary>The wall being fought; none while the battle is held or the party is down.</summary>
    private AttackEnemyWall? Opponent => AttackBattle.IsRunning && IsStanding ? _myChara.NearEnemyWall.Value.IfAlive() : null;

    /// <summary>
    /// The chance and the power come from total values. A critical adds to the plain attack: 200
    /// with a critical damage of 150 percent gives 200 + 300 = 500.
    /// </summary>
    public static (BigInteger Damage, bool IsCritical) CalcDamage()
    {
        var (attack, rate) = (MyPowerType.Attack.GetTotalValue(), MyPowerType.CriticalAppear.GetTotalValue());
        var roll = Rng.Range(0, CriticalScale);
        var isCritical = roll < rate;
        if (Switches.CanLogCriticalDetail)
        {
            var own = MyPowerType.CriticalAppear.CurrentValue();
            // Worked out for the log alone; the total rate above is what decides.
            var led = own * AttackBattle.LeaderSkill(AttackLeaderSkillType.CriticalRatePlus) / 100;
            Log.Info($"[Critical] {isCritical}: {roll} / {rate}({own} + {led})");
        }

        return (isCritical ? attack + CriticalExtra(attack) : attack, isCritical);
    }

    public void ShowDamage(BigInteger damage, Color color, Vector3 offset, string? suffix = null)
    {
        // Zero or negative damage shows no text.
        if (damage >= 1)
            AttackDamageFloatingText.Show(this, offset, new(damage, color, suffix));
    }

    protected override void OnStart()
    {
        _health = GetComponent<AttackMyChara_Health>()!;
        _myChara = GetComponent<AttackMyChara>()!;
        // With no opponent the amount is null, and Suffer does nothing.
        Observable.Interval(TimeSpan.FromSeconds(1)).Subscribe(_ => Suffer(Opponent?.Data.Value.EnemyWall?.dot_damage, 2.5f)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        // The timer also runs on the march, so the first blow can fall as soon as a wall is
        // reached.
        _timer += Time.Delta * 100;
        if (_myChara.State != AttackCharaState.Attack || Opponent is not { } wall)
            return;

        var speed = (float)MyPowerType.AttackSpeed.GetTotalValue();
        // A speed of zero means no attack, and must not reach the division.
        if (speed == 0 || _timer < PeriodScale / speed)
            return;

        // The surplus is dropped, so the next wait is a full period.
        _timer = 0;
        StartTutorialIfFirst();
        Suffer(wall.Data.Value.EnemyWall?.attacked_damage, 2);
        // A fall in a side dungeon refills the party at once, but also ends the battle.
        if (Opponent == wall)
            Hit(wall);
    }

    /// <summary>
    /// Multiplying before dividing keeps the precision of whole numbers: 3 at 50 percent gives 150
    /// / 100 = 1.
    /// </summary>
    private static BigInteger CriticalExtra(BigInteger attack) => attack * MyPowerType.CriticalDamage.GetTotalValue() / 100;

    private static string CriticalDetail()
    {
        var attack = MyPowerType.Attack.GetTotalValue();
        var led = AttackBattle.LeaderSkill(AttackLeaderSkillType.CriticalDamagePlus);
        return $"({attack} + {CriticalExtra(attack)})\n+({MyPowerType.CriticalDamage.CurrentValue()} + {led})%".Size(20);
    }

    private static void StartTutorialIfFirst()
    {
        // The step is moved on at once, so later attacks find it changed and do not open the
        // tutorial again.
        if (AttackDataService.I.PlayerAttack.Value is not { TutorialStep: AttackTutorialStep.None } row)
            return;

        row.TutorialStep = AttackTutorialStep.DefeatEnemy_0_Playing;
        AttackTutorial.Show(row.TutorialStep);
    }

    private void Suffer(string? amount, float height)
    {
        // A party in training takes no damage at all.
        if (amount is null || AttackBattle.PlayerDungeon is { IsTrainingNow: true })
            return;

        // The debug switch leaves 1 point, so the text and the bar still react.
        var damage = Switches.BlockMyDamage ? 1 : amount.ToBigInteger();
        ShowDamage(damage, HurtColor, new(-1, height, 0));
        _health.TakeDamage(damage);
    }

    private void Hit(AttackEnemyWall wall)
    {
        var (damage, isCritical) = CalcDamage();
        var debugType = Switches.Percent100AttackDamage ? AttackControlDamageTypeForDebug.Percent100
            : Switches.Percent5AttackDamage ? AttackControlDamageTypeForDebug.Percent5
            : AttackControlDamageTypeForDebug.None;
        var suffix = isCritical && Switches.CanShowCriticalDamageDetail ? CriticalDetail() : "";
        // The shake starts before the damage, which can fell the wall within the call.
        wall.Flinch();
        wall.Health.TakeDamage(damage, debugType);
        // Under a debug type the wall loses a share of its maximum, so the rolled number would be
        // wrong to show.
        if (debugType == AttackControlDamageTypeForDebug.None)
            ShowDamage(damage, isCritical ? Color.Red : Color.White, new(3, 2, 0), suffix);

        foreach (var unit in _myChara.Units)
            unit.PlayAttack();
        GAM.I?.PlayOneShotSeAsync("se_attack_blue").Forget();
    }
}
