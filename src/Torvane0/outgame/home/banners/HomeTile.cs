/*
 * Base of the home screen's side tiles: builds the button with a hidden badge and a period label
 * below it, and passes taps to OnTap. Subclasses fill _text and _iconImage, which are null until
 * Layout has run.
 */
namespace Torvane0.Outgame;

/// <summary>A side button of the home screen that shows while its feature is open, with its period and a badge.</summary>
public abstract class HomeTile(string icon, string title) : BaseRefresher
{
    private const float SmallestPeriod = 11;

    protected Label _text = null!;
    protected Image _iconImage = null!;
    private Button _btn = null!;

    /// <summary>
    /// Takes the button's first image that preserves its aspect, and throws if there is none.
    /// </summary>
    protected Image Picture => _btn.Node.GetComponentsInChildren<Image>().First(image => image.PreserveAspect);

    protected virtual bool HasTapSound => true;

    /// <summary>
    /// Breaks the line before the 〜, so that start and end stand on separate lines.
    /// </summary>
    protected static string Period(DateTime start, DateTime end) =>
        TimeFormatType.YearMonthDayHourMinute.Convert(start, end).Replace(" 〜", "\n〜");

    protected abstract void OnTap();

    protected override Node Layout() => Column(
        _btn = TileButton(icon, title).Holding(_iconImage = Badge().At(Anchor.TopRight, 8, 8).Hidden()),
        _text = Outlined(size: Theme.TextSmall).Sized(112, 48)).Gap(12);

    protected override void OnCreate()
    {
        _text.MinFontSize = SmallestPeriod;
        if (HasTapSound)
            _btn.OnClick.RefreshListenerWithSE(OnTap);
        else
            _btn.OnClick.AddListener(OnTap);
    }
}
