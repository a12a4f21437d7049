/*
 * Tells where a missing kind of ticket can be found; Show opens the popup and fills it through the
 * extension methods of PopupTowerHowToType.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Tells a player who lacks a ticket where such tickets are found.</summary>
public sealed class PopupTowerHowTo : BasePopup
{
    public Image Image { get; private set; } = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupTower/PopupTowerHowTo";

    public static PopupTowerHowTo? Show(PopupTowerHowToType type)
    {
        var popup = Open<PopupTowerHowTo>();
        // Open may give null; these steps then do nothing and the caller gets the null.
        popup?._Title.Text = type.Title();
        popup?._Description.Text = type.Advice();
        popup?.Image.SetTextureByPath(type.ImagePath());
        return popup;
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(Image = Picture(null, 504, 360), _Description = Paragraph()),
        buttons: [_OkButton = PrimaryButton()]);
}
