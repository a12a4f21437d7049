namespace Torvane0.Outgame;

/// <summary>The best tap score of a term.</summary>
public sealed class TextRecordConsecutiveTapCount : TapTermWidget
{
    private Label _text = null!;

    protected override Node Layout() => _text = GoldText("000");

    protected override void Refresh(PlayerConsecutiveTapGachaEntity record) => _text.Text = $"{record.MaxScore:000}";
}
