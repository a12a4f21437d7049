namespace Torvane0.Outgame;

public readonly record struct AttackChallengeToBossData(PlayerAttackDungeonData CachedPlayerDungeonData, AttackFlagData CachedFlagData);

public interface IAttackChallengeToBossDelegate
{
    void AttackChallengeToBossClicked(AttackChallengeToBoss attackChallengeToBoss);
}

/// <summary>The button that ends training and takes the party back to the wave that beat it.</summary>
public sealed class AttackChallengeToBoss : Component
{
    private static readonly Clip Enter = new Clip("Enter", 0.35f, Ease.OutBack).Scale("", 0.3f, 1).Then("Beckon");
    private static readonly Clip Beckon = new Clip("Beckon", 1.4f, Ease.InOutSine).Scale("", 1, 1.04f, 1).Looping();

    private Button _button = null!;

    public IAttackChallengeToBossDelegate? Delegate { get; set; }
    public ReactiveProperty<AttackChallengeToBossData> Data { get; } = new();

    protected override Node Layout() => Box(288, Theme.ButtonHeight,
        _button = TextButton(Tone.Rose, "再挑戦", Icon("Icons/Mode/Attack")).Sized(288, Theme.ButtonHeight).At(Anchor.Center)
            .With(new Animator(Enter, Beckon)));

    protected override void OnStart()
    {
        _button.OnClick.RefreshListenerWithSE(() => Delegate?.AttackChallengeToBossClicked(this));
        Delegate = Scene.Find<AttackGame>();
        AttackDataService.I.PlayerAttackDungeonData
            .Subscribe(row => Data.OnNext(Data.Value with { CachedPlayerDungeonData = row })).AddTo(this);
        AttackBattle.Flags.Subscribe(flags => Data.OnNext(Data.Value with { CachedFlagData = flags })).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(AttackChallengeToBossData data)
    {
        if (!data.CachedFlagData.IsNow || data.CachedPlayerDungeonData.PlayerAttackDungeonEntity is not { IsTrainingNow: true } row)
        {
            SetActive(false);
            return;
        }

        SetActive(true);
        if (MasterDatas.List<AttackWaveEntity>().FindById(row.MaxWaveId) is { } wave)
            _button.Label!.Text = $"{wave.area_id}-{wave.stage_id} 再挑戦";
        else
            Log.Error($"AttackStage.id={row.MaxWaveId} が存在しません");
    }
}
