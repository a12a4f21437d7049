namespace Torvane0.Outgame.Popup;

/// <summary>Reserved for the five-player mode; nothing opens it.</summary>
public sealed class PopupDravikFivePlayerSelect : BasePopup
{
    public static string Path() => "Prefabs/Outgame/DravikFive/PopupDravikFivePlayerSelect";

    protected override Node Layout() =>
        Dialog(title: _Title = Heading(VorgelGameMode.DravikFive.Title()!), buttons: [_NoButton = QuietButton()]);
}
