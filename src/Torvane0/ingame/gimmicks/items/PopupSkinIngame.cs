/*
 * Shows a card with a title, a skin's picture and a description. Show ignores a call while the
 * card is up, and otherwise leaves the timed hiding to ItemNotice.
 */
namespace Torvane0.Ingame;

/// <summary>Shows a skin that an event gave during the match.</summary>
public sealed class PopupSkinIngame : ItemNotice
{
    private Label _title = null!;
    private Label _description = null!;
    private Image _thumbnail = null!;

    public void Show(SkinEntity? skin, string title, string? desc)
    {
        if (CurState == State.Shown)
            return;

        _title.Text = title;
        _description.Text = desc ?? "";
        Appear();
        // The load is not awaited, so the card can be up before its picture arrives.
        if (skin is not null)
            _thumbnail.SetTextureByPathAddressablesAsync(Node, SkinService.ThumbnailPath(skin)).Forget();
    }

    protected override Node Layout() => Frame(Card(
        _title = GoldText(size: Theme.TextLarge),
        Showcase(_thumbnail = Icon(size: 144), 184),
        _description = Paragraph()).Gap(4).Wide(440));
}
