namespace Torvane0.Attack.Main.Party.Popup;

/// <summary>One monster in detail, to enhance or to pick for the party.</summary>
public sealed class PopupAttackEnhanceDetail : BasePopup, IPopupAttack
{
    private ImageRefresher _thumb = null!;
    private Label _nameText = null!;
    private RarityStars _starsRoot = null!;
    private AttackBlueUnitInfoView _attackBlueUnitInfoView = null!;

    public Button EnhanceButton { get; private set; } = null!;

    public Button AddToPartyButton { get; private set; } = null!;

    public Action? OnEnhance { get; set; }

    public Action? OnAddParty { get; set; }

    public int AttackBlueId { get; private set; }

    public void SetUp(AttackBlueDTO? dto)
    {
        if (dto is not { AttackBlueEntity: { } unit, SkinEntity: { } skin })
            return;

        AttackBlueId = unit.id;
        _nameText.Text = skin.Name;
        _thumb.RefreshAddressablesAsync(Node, SkinService.ThumbnailPath(skin)).Forget();
        _starsRoot.Show(unit.rarity);
        _attackBlueUnitInfoView.SetUp(dto);
        EnhanceButton.Interactable = dto.CanLevelUp;
        AddToPartyButton.Interactable = !dto.IsInUse;
        AttackTutorial.Finish(AttackTutorialStep.SelectBenchBlueForJoin_6_End, AttackTutorialStep.SelectBenchBlueForEnhance_10_End);
    }

    protected override Node Layout() => Dialog(
        title: _nameText = Heading(),
        body: Column(
            Showcase(_thumb = Node.Create<ImageRefresher>().Sized(200).With(new Animator(Motion.Bob))),
            _starsRoot = Node.Create(new RarityStars(40)),
            _attackBlueUnitInfoView = Node.Create<AttackBlueUnitInfoView>(),
            Caption("同じヴォルゲを集めると強化できます")).Gap(8),
        buttons: [AddToPartyButton = SecondButton("編成").Named("Join"), EnhanceButton = PrimaryButton("強化").Named("Enhance")],
        close: _NoButton = CloseButton());

    protected override void OnCreate()
    {
        base.OnCreate();
        EnhanceButton.OnClickAsObservableWithSE().Subscribe(_ => OnEnhance?.Invoke()).AddTo(this);
        AddToPartyButton.OnClickAsObservableWithSE().Subscribe(_ => OnAddParty?.Invoke()).AddTo(this);
    }
}
