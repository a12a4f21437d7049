/*
 * Offers a way back to the boss while the party is training. The player's dungeon data and the
 * battle flags arrive separately, so each is cached in Data, and Refresh decides from the pair
 * whether the button shows. A click is passed to the delegate, the battle's game object, which
 * does the actual change of mode.
 */
namespace Torvane0.Outgame;

public readonly record struct AttackChallengeToBossData(PlayerAttackDungeonData CachedPlayerDungeonData, AttackFlagData CachedFlagData);

public interface IAttackChallengeToBossDelegate
{
    void AttackChallengeToBossClicked(AttackChallengeToBoss attackChallengeToBoss);
}

/// <summary>The button that ends training and takes the party back to the wave that beat it.</summary>
public sealed class AttackChallengeToBoss : Component
{
    private static readonly Clip Beckon = new Clip("Beckon", 1.4f, Ease.InOutSine).Scale("", 1, 1.04f, 1).Looping();

    /// <summary>
    /// It does not start by itself; Refresh recreates it each time the button comes out of hiding.
    /// </summary>
    private readonly TweenAnimation[] _tweenAnimations = [new(0.35f, PopIn) { AutoPlay = false }];
    private Button _button = null!;

    public IAttackChallengeToBossDelegate? Delegate { get; set; }
    public ReactiveProperty<AttackChallengeToBossData> Data { get; } = new();

    protected override Node Layout() => Box(288, Theme.ButtonHeight,
        _button = TextButton(Tone.Rose, "再挑戦", Icon("Icons/Mode/Attack")).Sized(288, Theme.ButtonHeight).At(Anchor.Center)
            .With(new Animator(Beckon)))
        .With(_tweenAnimations[0]);

    protected override void OnStart()
    {
        // Delegate is read at the time of the click, so it may be assigned after the listener.
        _button.OnClick.RefreshListenerWithSE(() => Delegate?.AttackChallengeToBossClicked(this));
        Delegate = Scene.Find<AttackGame>();
        AttackDataService.I.PlayerAttackDungeonData.Subscribe(RefreshPlayerDungeon).AddTo(this);
        AttackBattle.Flags.Subscribe(RefreshFlag).AddTo(this);
        // This subscription comes last so that the first Refresh sees what the two sources above
        // have already delivered.
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static Tween PopIn(Node node, float seconds) =>
        Tween.To(0.3f, 1, seconds, scale => node.LocalScale = new(scale)).WithEase(Ease.OutBack);

    private void RefreshPlayerDungeon(PlayerAttackDungeonData playerDungeon) =>
        Data.OnNext(Data.Value with { CachedPlayerDungeonData = playerDungeon });

    private void RefreshFlag(AttackFlagData flg) => Data.OnNext(Data.Value with { CachedFlagData = flg });

    private void Refresh(AttackChallengeToBossData data)
    {
        // Both conditions are needed: a dungeon row that is in training and flags that say IsNow.
        if (!data.CachedFlagData.IsNow || data.CachedPlayerDungeonData.PlayerAttackDungeonEntity is not { IsTrainingNow: true } row)
        {
            SetActive(false);
            return;
        }

        // Data changes also arrive while the button is visible, and the entrance must not replay
        // for those.
        if (!Node.Active)
            Array.ForEach(_tweenAnimations, entrance => entrance.Recreate());
        SetActive(true);
        if (AttackDataService.GetMaxWave() is { } wave)
            _button.Label!.Text = $"{wave.area_id}-{wave.stage_id} 再挑戦";
        else
            Log.Error($"AttackStage.id={row.MaxWaveId} が存在しません");
    }
}
