/*
 * Counts down the time limit of the final wave and reports when it runs out. The spawner's wave
 * data refills the clock and decides whether this slider applies, the party's nearest wall lets it
 * run or holds it, and the battle flags hide it while the game cannot play. All of these meet in
 * Data, whose subscription redraws the gauge, text and animation. OnUpdate takes the frame time
 * off Data and calls the delegate once the rest drops below zero.
 */
namespace Torvane0.Outgame;

/// <summary>A countdown. <c>CanShow</c> says that it is this slider's; <c>CanStopUpdate</c> that no wall is near.</summary>
public readonly record struct AttackBossTimeData(
    AttackBossTimeType BossTimeType, float MaxTime = 0, float RemainTime = 0, bool CanShow = false, bool CanStopUpdate = false);

public interface IAttackBossTimeSliderDelegate
{
    void BossTimeUp(AttackBossTimeSlider slider);
}

/// <summary>The time left to beat a boss, in the dungeons of one kind.</summary>
public sealed class AttackBossTimeSlider(AttackBossTimeType type) : Component
{
    private const float HurrySeconds = 5;
    /// <summary>
    /// Seconds taken off per real second under the debug switch, so a limit of 30 is over in 3.
    /// </summary>
    private const float DebugSpeed = 10;

    private static readonly Clip Waiting = new Clip("Waiting", 0.1f).Scale("", 1, 1);
    private static readonly Clip Hurry = new Clip("CountDown2", 0.5f, Ease.InOutSine).Scale("", 1, 1.1f, 1).Looping();

    private Label _text = null!;
    private Slider _slider = null!;

    public ReactiveProperty<AttackBossTimeData> Data { get; } = new(new(type));
    public IAttackBossTimeSliderDelegate? Delegate { get; set; }

    protected override Node Layout()
    {
        var isWar = type == AttackBossTimeType.AllOutWar;
        return Box(isWar ? 168 : 288, 40,
                _slider = Gauge(Theme.Rose, 32).Filling(new Insets(20, 4, 0, 4)),
                Icon("Icons/Menu/Clock").At(Anchor.Left, -4),
                _text = Outlined(size: isWar ? Theme.TextLarge : Theme.TextBody).Filling(new Insets(40, -4, 0, -4)))
            .With(new Animator(Waiting, Hurry));
    }

    protected override void OnStart()
    {
        // The game object must be in the scene by now, as it is looked up a single time.
        Delegate = Scene.Find<AttackGame>();
        Data.Subscribe(Refresh).AddTo(this);
        AttackBattle.Flags.Subscribe(_ => RefreshActive()).AddTo(this);
        Scene.Find<AttackMyChara>(includeInactive: true)?.NearEnemyWall.Subscribe(RefreshNearEnemy).AddTo(this);
        Scene.Find<AttackEnemyWall_Spawner>(includeInactive: true)?.Data.Subscribe(RefreshEnemySpawner).AddTo(this);
    }

    protected override void OnUpdate() => UpdateTime();

    private void RefreshEnemySpawner(AttackEnemyWall_SpawnerData data)
    {
        if (data is not { Wave: { } wave, Dungeon: { } dungeon })
            return;

        // Sliders of different types listen to the same spawner, and each shows itself just for
        // dungeons of its own type.
        var isMine = dungeon.DungeonType().ToAttackBossTimeType() == type;
        var canShow = isMine && data.TrainingState != AttackTrainingState.TrainingNow && wave.IsFinalWave();
        Data.OnNext(Data.Value with { MaxTime = wave.time_limit, RemainTime = wave.time_limit, CanShow = canShow });
    }

    /// <summary>
    /// Time runs while the party has a wall before it, and stands still on the march.
    /// </summary>
    private void RefreshNearEnemy(AttackEnemyWall? wall) => Data.OnNext(Data.Value with { CanStopUpdate = wall is null });

    private void RefreshActive() => SetActive(Data.Value.CanShow && AttackBattle.Flags.Value.CanPlayGame);

    private void UpdateTime()
    {
        // The lower bound makes the end a single event: from 0.01, a frame of 0.02 leaves -0.01
        // and reports, and later frames stop here until a new wave refills the time.
        if (!AttackBattle.IsRunning || Data.Value is not { CanShow: true, CanStopUpdate: false, RemainTime: >= 0 } time)
            return;

        Data.OnNext(time with { RemainTime = time.RemainTime - Time.Delta * (DebugService.Attack.CanTimeUpSpeedy ? DebugSpeed : 1) });
        // Data is read again because time still holds the value from before the subtraction.
        if (Data.Value.RemainTime < 0)
            Delegate?.BossTimeUp(this);
    }

    private void Refresh(AttackBossTimeData data)
    {
        RefreshActive();
        // The stored rest stays below zero after the end, but the player should see 0.
        var remain = Math.Max(0, data.RemainTime);
        (_slider.MaxValue, _slider.Value) = (data.MaxTime, remain);
        _text.Text = type == AttackBossTimeType.AllOutWar ? $"{remain:00}" : $"残り時間:{remain:f1}";
        GetComponent<Animator>()!.Play((remain < HurrySeconds ? Hurry : Waiting).Name);
    }
}
