/*
 * Writes a power change as a single rich-text line, with one method for a rise and one for a fall.
 * Both only replace the label's text; whether the line is visible and which method fits is up to
 * the caller.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>One line: a power, its old value and its new one.</summary>
public sealed class AttackChangedPowerInfoView : Component
{
    private const string Arrow = "　→  ";
    private const string TotalColor = "#83aee5";

    private Label _changedPowerText = null!;

    public void SetPowerUpText((AttackTotalAttackValueType Type, BigInteger Before, BigInteger After) change)
    {
        // Both parts start as plain text and are then coloured by type: the party's in yellow and
        // green, any other in TotalColor.
        var (label, after) = ($"{change.Type.Name()}アップ", change.After.ToReadableString());
        (label, after) = change.Type == AttackTotalAttackValueType.Party
            ? (label.Yellow(), after.SetColor("#3cff00"))
            : (label.SetColor(TotalColor), after.SetColor(TotalColor));
        _changedPowerText.Text = $"{label} {change.Before.ToReadableString()}{Arrow}{after}";
    }

    /// <summary>
    /// For a fall only the new value is coloured, whatever the type.
    /// </summary>
    public void SetPowerDownText((AttackTotalAttackValueType Type, BigInteger Before, BigInteger After) change) =>
        _changedPowerText.Text =
            $"{change.Type.Name()}ダウン {change.Before.ToReadableString()}{Arrow}{change.After.ToReadableString().Red()}";

    protected override Node Layout() => Pill(_changedPowerText = Outlined().Growing()).Wide(520);
}
