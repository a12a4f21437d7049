/*
 * Draws a banner whose every size derives from the given width, and lets Show swap the picture and
 * title in place.
 */
namespace Torvane0.Outgame;

/// <summary>A machine's small banner, with its name written on it.</summary>
public sealed class GachaBanner(float width) : Component
{
    /// <summary>
    /// Width over height: a banner 360 wide is 100 tall.
    /// </summary>
    private const float Aspect = 3.6f;

    private ImageRefresher _picture = null!;
    private Label _title = null!;

    public void Show(string picturePath, string title)
    {
        // The load is not awaited, so the title can change before the picture does.
        _picture.RefreshAddressablesAsync(Node, picturePath).Forget();
        _title.Text = title;
    }

    protected override Node Layout() => Box(
        width, width / Aspect,
        _picture = Node.Create<ImageRefresher>().Filling(),
        _title = Outlined("", width / 12).Sized(width * 0.54f, width / 7).At(Anchor.Left, width * 0.07f));
}
