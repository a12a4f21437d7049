namespace Torvane0.Outgame.Popup;

/// <summary>The card of a pet that came from the sister application.</summary>
public sealed class PopupAppFederationPetList : PopupPetList
{
    private Label _headerTitle = null!;

    public static new string Path() => ResourcesData.PopupPath + "PopupAppFederation/PopupAppFederationPetList";

    public void SetHeaderTitle(string text) => _headerTitle.Text = text;

    protected override Node Header() => _headerTitle = GoldText(size: Theme.TextLarge);
}
