namespace Torvane0.Outgame.Popup;

/// <summary>The draws that each streak of the high-low game is worth.</summary>
public sealed class PopupHighLowListOfWin : BasePopup, IPopupHighLow
{
    /// <summary>A line for each streak, the perfect one first and in yellow.</summary>
    public static string TextOf(int[] counts) => string.Join('\n', counts
        .Select((count, wins) => $"{wins}連勝: {count}連ガチャ")
        .Select((line, wins) => wins == counts.Length - 1 ? line.Yellow() : line)
        .Reverse());

    protected override Node Layout() => Dialog(
        title: _Title = Heading("連勝報酬"),
        body: Column(
            Row(Icon("Icons/Menu/Crown", 80), Icon("Right", 32), Icon("Textures/Outgame/Gacha/Stage/Capsule", 80)),
            Well(_Description = Paragraph(size: Theme.TextLarge))),
        buttons: [_OkButton = QuietButton()]);
}
