/*
 * Builds the party screen: the party on top, the bonus notice, then the unit list with the
 * enhance-all button at its bottom. The picked unit's panel shares the list's space and starts
 * hidden; change mode shows it.
 */
namespace Torvane0.Attack.Main.Party;

partial class AttackParty
{
    private AttackCurrentPartyView _currentPartyView = null!;
    private AttackPartySelectedMemberInfo _selectedMemberInfoView = null!;
    private AttackBlueListView _blueListView = null!;
    private GatherBonusAppeal _gatherBonusAppeal = null!;
    private Button _allEnhanceButton = null!;

    protected override Node Layout() => Column(
            _currentPartyView = Node.Create<AttackCurrentPartyView>(),
            _gatherBonusAppeal = AttackWarBonus.Appeal(),
            Column(
                    _blueListView = Node.Create(new AttackBlueListView(hasControls: true)).Growing(),
                    _allEnhanceButton = PrimaryButton("一括強化").Sized(288, 76).Named("EnhanceAll").At(Anchor.Bottom),
                    _selectedMemberInfoView = Node.Create<AttackPartySelectedMemberInfo>().Filling(new Insets(-8, 0)).Hidden())
                .Growing())
        .Gap(8).Padded(Theme.Margin, 12);
}
