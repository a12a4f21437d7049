/*
 * Shows the units that rose in a grid without controls, above one line for the party's power and
 * one for the total. SetUp gives the grid a lookup into the old units, so each thumbnail can show
 * its old level beside the new one.
 */
namespace Torvane0.Attack.Main.Party.Popup;

/// <summary>The monsters that rose when all were enhanced, and the power gained.</summary>
public sealed class PopupAttackAllEnhanceResult : BasePopup, IPopupAttack
{
    private AttackBlueListView _blueListView = null!;
    private AttackChangedPowerInfoView _partyChangedPowerInfoView = null!;
    private AttackChangedPowerInfoView _totalChangedPowerInfoView = null!;

    public void SetUp(
        (List<AttackBlueDTO> Before, List<AttackBlueDTO> Risen) changedDtoList,
        (AttackTotalAttackValueType Type, BigInteger Before, BigInteger After) partyChangedTotalAttackValue,
        (AttackTotalAttackValueType Type, BigInteger Before, BigInteger After) totalChangedTotalAttackValue)
    {
        // Old and new units are matched by id. One that isn't found gives 0, which the thumbnail
        // takes as no earlier level.
        _blueListView.Validator.GetBeforeLevel =
            dto => changedDtoList.Before.Find(unit => unit.AttackBlueEntity?.id == dto.AttackBlueEntity?.id)?.CurrentLevel ?? 0;
        _blueListView.SetUp(changedDtoList.Risen);
        // Up to 4 units fit one row, at about 236 high (215 × 1.1). From 5 on the height is about
        // 473 (215 × 2.2), and rows beyond the second are reached by scrolling.
        _blueListView.Tall(AttackBlueListView.RowHeight * (changedDtoList.Risen.Count > AttackBlueListView.ColumnCount ? 2.2f : 1.1f));
        _partyChangedPowerInfoView.SetPowerUpText(partyChangedTotalAttackValue);
        _totalChangedPowerInfoView.SetPowerUpText(totalChangedTotalAttackValue);
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("強化完了"),
        body: Column(
            _blueListView = Node.Create(new AttackBlueListView(hasControls: false)),
            _partyChangedPowerInfoView = Node.Create<AttackChangedPowerInfoView>(),
            _totalChangedPowerInfoView = Node.Create<AttackChangedPowerInfoView>()).Gap(8),
        buttons: [_OkButton = PrimaryButton()],
        width: 624);
}
