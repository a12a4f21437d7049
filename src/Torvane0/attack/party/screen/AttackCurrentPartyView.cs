/*
 * Shows the party's slots, its leader's skill and its power, all from one party DTO. SetUp fills
 * each slot and then derives HasEmptySlot and MinMemberAttackValue, which the party screen uses to
 * judge which listed units could strengthen the party. Taps travel up from a slot through
 * OnSelectMember.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>The party's five slots over its leader's skill and its power.</summary>
public sealed class AttackCurrentPartyView : Component
{
    private const int PartySlotCount = AttackPartyService.PartyAttackBlueIdsCount;

    private List<AttackPartyMemberView> _memberViews = [];
    private AttackPartyLeaderSkillInfoView _leaderSkillInfoView = null!;
    private AttackPartyPowerInfoView _powerInfoView = null!;

    public bool HasEmptySlot { get; private set; }

    public BigInteger MinMemberAttackValue { get; private set; }

    /// <summary>Gets the slot's number, from 1, and its unit.</summary>
    public Action<int, AttackBlueDTO>? OnSelectMember { get; set; }

    public void SetUp(AttackPartyDTO partyDto, string[]? slotUnlockConditions)
    {
        foreach (var (index, view) in _memberViews.Index())
        {
            // A slot with no unit gets an empty DTO, so the slot view never has to handle null.
            var dto = partyDto.AttackBlueDtoList.Safe(index) ?? new();
            // Slots unlock from the left: a count of 3 opens indexes 0 to 2, shown as slots 1 to
            // 3. Index 0 is the leader's.
            var isUnlocked = index < partyDto.AvailablePartySlotsCount;
            view.SetUp(index + 1, dto, isLeader: index == 0, dto.IsEmpty, isUnlocked, slotUnlockConditions.Safe(index) ?? "");
            view.OnSelect = (slot, unit) => OnSelectMember?.Invoke(slot, unit);
        }

        // Asks the slot views, so it must come after the loop that fills them. A locked slot
        // doesn't count as empty.
        HasEmptySlot = _memberViews.Exists(view => view.IsUnlocked && view.IsEmpty);
        MinMemberAttackValue = partyDto.MinMemberAttackValue;
        // The leader's entry is read directly, so the DTO's list must hold at least one.
        _leaderSkillInfoView.SetSkillDescription(partyDto.AttackBlueDtoList[0].LeaderSkillDatas.Description);
        _powerInfoView.SetPartyPowerInfoText(partyDto.PartyAttackValue, partyDto.AllBlueAttackValue);
        _powerInfoView.SetBonusText(partyDto.SkinBonusRate, partyDto.WinBonusRate);
    }

    public void SetMemberChangeMode(bool isMemberChangeMode, bool canFillEmpty) =>
        _memberViews.ForEach(view => view.SetMemberChangeMode(isMemberChangeMode, canFillEmpty));

    protected override Node Layout()
    {
        // The slots are made first because the row below takes them as its children.
        _memberViews = [.. Enumerable.Range(1, PartySlotCount).Select(slot => Node.Create<AttackPartyMemberView>().Named($"Slot{slot}"))];
        return Column(
            Row([.. _memberViews]).Gap(0),
            Well(
                _leaderSkillInfoView = Node.Create<AttackPartyLeaderSkillInfoView>(),
                Divider(),
                _powerInfoView = Node.Create<AttackPartyPowerInfoView>()).Gap(4).Padded(Theme.Gap, 12)).Gap(4);
    }
}
