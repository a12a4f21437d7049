/*
 * Shows a term's banner, period and stamp sheet in a dialog. Layout builds them through
 * StampDialog, and setting GachaTerm then fills all three, so the layout has to exist by then.
 * Here the sheet does not animate.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A term's stamp card.</summary>
public class PopupGachaStamp : BasePopup, IPopupGachaStamp
{
    private GachaBanner _imageBanner = null!;
    private Label _textTerm = null!;

    public GachaTermEntity? GachaTerm
    {
        get;
        set
        {
            field = value;
            if (value is null)
                return;

            _imageBanner.Show(value.HomeBannerPath(), value.Title);
            _textTerm.Text = TimeFormatType.YearMonthDayHourMinute.Convert(value.StartDateTime, value.EndDateTime);
            Sheet.GachaTerm = value;
        }
    }

    protected GachaStampSheet Sheet { get; private set; } = null!;

    protected override Node Layout() => StampDialog(new GachaStampSheet(canAnimate: false), "10連ガチャを引くたびにスタンプ1個！");

    /// <summary>
    /// Takes the sheet from the caller, so that a derived popup can pass an animated one. Sheet and
    /// the other fields are assigned here, so a Layout override has to go through it.
    /// </summary>
    protected Node StampDialog(GachaStampSheet sheet, string description) => Dialog(
        title: _Title = Heading("ガチャスタンプ"),
        body: Column(
            _imageBanner = Node.Create(new GachaBanner(504)),
            _textTerm = Caption(),
            Well(Sheet = Node.Create(sheet)),
            _Description = Outlined(description)),
        buttons: [_OkButton = QuietButton()]);
}
