/*
 * Shows one unit with its picture, stars and figures, and offers to enhance it or pick it for the
 * party. The popup changes nothing itself: its two buttons call OnEnhance and OnAddParty, which
 * the opener sets. After an enhancement the opener calls SetUp again with the new DTO, so the
 * figures and button states follow while the popup stays open.
 */
namespace Torvane0.Attack.Main.Party.Popup;

/// <summary>One monster in detail, to enhance or to pick for the party.</summary>
public sealed class PopupAttackEnhanceDetail : BasePopup, IPopupAttack
{
    private ImageRefresher _thumb = null!;
    private Label _nameText = null!;
    private RarityStars _starsRoot = null!;
    private AttackBlueUnitInfoView _attackBlueUnitInfoView = null!;
    private Button _enhanceButton = null!;
    private Button _addToPartyButton = null!;

    /// <summary>For the step tutorial, which points at the two buttons.</summary>
    public (Node Join, Node Enhance) Controls => (_addToPartyButton, _enhanceButton);

    public Action? OnEnhance { get; set; }

    public Action? OnAddParty { get; set; }

    public int AttackBlueId { get; private set; }

    public void SetUp(AttackBlueDTO? dto)
    {
        // A null DTO, or one lacking its unit or skin, leaves the popup as it was and finishes no
        // tutorial step. A lookup that finds no unit ends up here with an empty DTO.
        if (dto is not { AttackBlueEntity: { } unit, SkinEntity: { } skin })
            return;

        AttackBlueId = unit.id;
        SetNameText(skin.Name);
        // The picture loads on its own, and the rest of SetUp doesn't wait for it.
        _thumb.RefreshAddressablesAsync(Node, SkinService.ThumbnailPath(skin)).Forget();
        RefreshRarityStars(unit.rarity);
        SetAttackBlueUnitInfoView(dto);
        // Read anew on each SetUp, so the button turns off once the unit can't rise further.
        SetEnhanceButtonInteractable(dto.CanLevelUp);
        // A unit already in the party can't be picked for it from here.
        SetAddToPartyButtonInteractable(!dto.IsInUse);
        AttackTutorial.Finish(AttackTutorialStep.SelectBenchBlueForJoin_6_End, AttackTutorialStep.SelectBenchBlueForEnhance_10_End);
    }

    public void SetNameText(string name) => _nameText.Text = name;

    public void RefreshRarityStars(int rarity) => _starsRoot.Show(rarity);

    public void SetAttackBlueUnitInfoView(AttackBlueDTO dto) => _attackBlueUnitInfoView.SetUp(dto);

    public void SetEnhanceButtonInteractable(bool interactable) => _enhanceButton.Interactable = interactable;

    public void SetAddToPartyButtonInteractable(bool interactable) => _addToPartyButton.Interactable = interactable;

    protected override Node Layout() => Dialog(
        title: _nameText = Heading(),
        body: Column(
            Showcase(_thumb = Node.Create<ImageRefresher>().Sized(200).With(new Animator(Motion.Bob))),
            _starsRoot = Node.Create(new RarityStars(40)),
            _attackBlueUnitInfoView = Node.Create<AttackBlueUnitInfoView>(),
            Caption("同じヴォルゲを集めると強化できます")).Gap(8),
        buttons: [_addToPartyButton = SecondButton("編成").Named("Join"), _enhanceButton = PrimaryButton("強化").Named("Enhance")],
        close: _NoButton = CloseButton());

    protected override void OnCreate()
    {
        base.OnCreate();
        // The callbacks are looked up at the tap, so they may be set after the popup is created.
        // While one is null, its button does nothing.
        _enhanceButton.OnClickAsObservableWithSE().Subscribe(_ => OnEnhance?.Invoke()).AddTo(this);
        _addToPartyButton.OnClickAsObservableWithSE().Subscribe(_ => OnAddParty?.Invoke()).AddTo(this);
    }
}
