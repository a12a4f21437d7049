/*
 * Runs the party screen, which is either browsing or in change mode with one unit picked. Picking
 * a unit, from a slot or from the detail popup, enters the mode; a slot tap then places it, and
 * leaving the mode reloads everything. Changes go through the party service, and the views are
 * redrawn from its state. The picked unit lives in the selected member panel, not in a field here.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>Lets the player place monsters in the party and enhance them. The rules are the party service's.</summary>
public sealed partial class AttackParty : Component
{
    private bool _isPartyMemberChangeMode;
    private PopupAttackEnhanceDetail? _popupAttackEnhanceDetail;

    private static AttackPartyService Service => AttackPartyService.I;

    /// <summary>
    /// Gives 0 when the panel's DTO has no unit.
    /// </summary>
    private int PickedId => _selectedMemberInfoView.AttackBlueDto.AttackBlueEntity?.id ?? 0;

    /// <summary>The leader's slot may never be left empty.</summary>
    private bool IsLeaderPicked => PickedId == AttackPartyService.CurrentPartyAttackBlueIds[0];

    public void RefreshAllView()
    {
        // The order matters: the party info is renewed first, the party view reads it, and the
        // list's badges then use that view's empty slot and lowest attack value.
        AttackPartyService.RefreshPartyInfo();
        RefreshPartyView();
        _blueListView.RefreshActiveCellView();
    }

    public void UpdateAllEnhanceButtonInteractable() => SetAllEnhanceButtonInteractable(Service.HasEnhanceableAttackBlue());

    public void SetAllEnhanceButtonInteractable(bool interactable) => _allEnhanceButton.Interactable = interactable;

    public void OnPartyMemberSelected(int position, AttackBlueDTO dto)
    {
        // In change mode each slot tap is a placement. Otherwise a tap picks the slot's unit,
        // except on an empty slot or on the leader while IsLeaderOnly holds.
        if (_isPartyMemberChangeMode)
            PlacePickedUnit(position, dto);
        else if (!dto.IsEmpty && !(position == 1 && AttackPartyService.IsLeaderOnly))
            EnterPartyMemberChangeMode(dto);
    }

    public void EnterPartyMemberChangeMode(AttackBlueDTO dto)
    {
        // The panel must get the unit first, because SetChangeMode reads the picked id from it to
        // see whether the leader is moving.
        _selectedMemberInfoView.SetUp(dto);
        SetChangeMode(true);
    }

    public void ExitPartyMemberChangeMode()
    {
        SetChangeMode(false);
        ReloadUnits();
    }

    protected override void OnStart()
    {
        // Comes before the first draw, so that the thumbnails find their badge check in place.
        Bind();
        _gatherBonusAppeal.SetActive(AttackWarBonus.IsOpen);
        // The units' worth follows the power levels, which have changed since the list was last built.
        ReloadUnits();
        // ReloadUnits only redraws rows in sight; this makes the list count its rows and start
        // from the top.
        _blueListView.RefreshListView();
        if (Service.HasEnhanceableAttackBlue())
            AttackTutorial.ShowAfter(AttackTutorialStep.DescriptParty_9_End);
    }

    private void Bind()
    {
        // The slot state is read at each call, so the check stays right after the party changes
        // without binding again.
        _blueListView.Validator.CanPartyPowerUp = dto => AttackPartyService.IsAttackBlueThatCanPowerUpTheParty(
            dto, _currentPartyView.HasEmptySlot, _currentPartyView.MinMemberAttackValue);
        _currentPartyView.OnSelectMember = OnPartyMemberSelected;
        _blueListView.ClickThumbnailAsObservable.Subscribe(OnAttackBlueListThumbnailClicked).AddTo(this);
        _allEnhanceButton.OnClickAsObservableWithSE().Subscribe(_ => OnAllEnhanceButtonClicked()).AddTo(this);
        _selectedMemberInfoView.OnSelectMemberModeCanceled.Subscribe(_ => ExitPartyMemberChangeMode()).AddTo(this);
    }

    /// <summary>
    /// Asks for a new unit list before redrawing, so the views don't show the units as they were
    /// before the change.
    /// </summary>
    private void ReloadUnits()
    {
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadCurrentAttackBlueDTOList);
        RefreshAllView();
    }

    private void RefreshPartyView()
    {
        AttackPartyService.RefreshStrongestAttackBlueDtoAmongUnused();
        _currentPartyView.SetUp(Service.CurrentPartyInfo.Value, AttackPartyService.GetAttackPartySlotUnlockConditions());
        UpdateAllEnhanceButtonInteractable();
    }

    private void SetChangeMode(bool isOn)
    {
        _isPartyMemberChangeMode = isOn;
        // With the leader picked, empty slots show no plus, in step with the refusal in
        // PlacePickedUnit.
        _currentPartyView.SetMemberChangeMode(isOn, canFillEmpty: !IsLeaderPicked);
        _selectedMemberInfoView.SetActive(isOn);
    }

    private void PlacePickedUnit(int position, AttackBlueDTO occupant)
    {
        // Moving the leader to an empty slot would leave the first slot bare, so the tap only ends
        // change mode.
        if (occupant.IsEmpty && IsLeaderPicked)
        {
            ExitPartyMemberChangeMode();
            return;
        }

        // The swap comes before leaving the mode, so the reload on exit already shows the new
        // party.
        AttackPartyService.SwapPartyMember(PickedId, position, out var party, out var total);
        ExitPartyMemberChangeMode();
        // Equal power before and after, as when the order changes nothing, ends here without a
        // popup.
        if (party.Before == party.After)
            return;

        // The party's power alone sets the direction: 100→120 opens the popup as a rise, 120→100
        // as a fall.
        BasePopup.Open<PopupAttackChangedPowerInfo>()?.SetUp(party.After > party.Before, party, total);
        AttackTutorial.Finish(AttackTutorialStep.TapPartySlot_8_End);
    }
}
