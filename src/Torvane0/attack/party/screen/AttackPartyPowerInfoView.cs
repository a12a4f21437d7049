namespace Torvane0.Attack.Main.Party;

/// <summary>The party's power beside that of all monsters, and the bonuses that count in both.</summary>
public sealed class AttackPartyPowerInfoView : Component
{
    private Label _powerInfoText = null!;
    private Label _bonusInfoText = null!;

    public void SetPartyPowerInfoText(BigInteger partyAttackValue, BigInteger totalAttackValue) => _powerInfoText.Text =
        $"パーティ戦闘力 {partyAttackValue.ToReadableString()}".Yellow() + " / "
        + $"総戦闘力 {totalAttackValue.ToReadableString()}".SetColor("#83aae5");

    /// <summary>Both rates are in hundredths of a percent.</summary>
    public void SetBonusText(BigInteger skinBonusPercent, BigInteger escapeBonusPercent) =>
        _bonusInfoText.Text = $"スキンボーナス：{Percent(skinBonusPercent)}　ドラヴィクボーナス：{Percent(escapeBonusPercent)}";

    protected override Node Layout() => Column(_powerInfoText = Outlined(), _bonusInfoText = Line(size: Theme.TextSmall)).Gap(0);

    private static string Percent(BigInteger hundredths) => $"{hundredths / 100}％".Green();
}
