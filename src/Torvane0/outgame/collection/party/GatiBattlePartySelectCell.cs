/*
 * Draws one party as a sample, with a description and a select button that works only if the party
 * passes ValidateAllPlayerSkin. Init stores the party, and a tap on the button hands that party to
 * OnTapSelectParty, which the owning list sets.
 */
namespace Torvane0.Outgame.GatiBattle;

/// <summary>One party in a list, with the members that the player lacks covered.</summary>
[Prefab(PrefabsType.GatiBattlePartySelectCell)]
public sealed class GatiBattlePartySelectCell : ListCell
{
    private GatiBattlePartyUI _partyUI = null!;
    private Label _descriptionText = null!;
    private Button _selectButton = null!;
    private GatiBattlePartyDTO _gatiBattlePartyDto = new();
    private bool _canSelect;

    public Action<GatiBattlePartyDTO>? OnTapSelectParty { get; set; }

    public void Init(GatiBattlePartyDTO dto)
    {
        // Has to be set before SetDescriptionText, which chooses between the description and the
        // warning by this field and not by the party it is given.
        _canSelect = dto.ValidateAllPlayerSkin();
        _gatiBattlePartyDto = dto;
        _selectButton.Interactable = _canSelect;
        _partyUI.Init(dto, isShowNotEarnedMask: true, isSample: true);
        SetDescriptionText(dto);
    }

    public void SetDescriptionText(GatiBattlePartyDTO dto) => _descriptionText.Text = _canSelect
        ? string.Format(GlobalWord.GatiBattlePartyCellDescriptionText, dto.BlueEntity.Name, dto.LevelText)
        : GlobalWord.GatiBattlePartyCellWarningText;

    protected override Node Layout() => Well(
        Row(_partyUI = Node.Create(new GatiBattlePartyUI(thumbWidth: 112)), _selectButton = SmallButton("選択").Wide(104)).Gap(12),
        _descriptionText = Outlined().Stretched()).Gap(Theme.Gap);

    protected override void OnCreate()
    {
        // The party and the callback are read at the tap, so one subscription is enough: a cell
        // that Init has given another party reports the new one.
        _selectButton.OnClickAsObservableWithSE().Subscribe(_ => OnTapSelectParty?.Invoke(_gatiBattlePartyDto)).AddTo(this);
        // RefreshUI keeps the flags from Init, so the covers and the sample look survive the
        // redraw.
        _partyUI.OnRefreshParty.Subscribe(_ => _partyUI.RefreshUI(_gatiBattlePartyDto)).AddTo(this);
    }
}
