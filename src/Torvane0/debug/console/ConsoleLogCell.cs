namespace Torvane0.Debugging;

/// <summary>The beginning of one log line. A tap copies all of it.</summary>
public sealed class ConsoleLogCell : ListCell
{
    public const float Height = 72;

    private const int LongestShown = 200;

    private Image _lamp = null!;
    private Label _message = null!;
    private Label _count = null!;
    private Button _button = null!;

    public void Show(ConsoleEntry entry)
    {
        _lamp.Color = entry.Type switch { ConsoleLogType.Log => Theme.Rim, ConsoleLogType.Warning => Theme.Amber, _ => Theme.Rose };
        _count.Text = entry.Count > 1 ? $"×{entry.Count}" : "";
        _message.Text = entry.Message[..Math.Min(entry.Message.Length, LongestShown)].ReplaceLineEndings(" ");
        _button.OnClick.RefreshListenerWithSE(() => Device.Clipboard.Text = $"{entry.Message}\n{entry.StackTrace}".TrimEnd());
    }

    protected override Node Layout()
    {
        _message = DebugKit.RowText(size: Theme.TextSmall).Aligned(Anchor.TopLeft).Filling();
        (_message.AllowsOverflow, _message.MinFontSize) = (true, Theme.TextSmall);
        return _button = Tappable(DebugKit.MenuRow(
            _lamp = Picture("UI/Kit/Circle", 16, 16),
            Box(0, 44, _message).Growing().With(new Mask()),
            _count = Caption()));
    }
}
