/*
 * Lays out a plain dialog with the five-player mode's title, its icon and one sentence; its single
 * button starts no match.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Reserved for the five-player mode; nothing opens it.</summary>
public sealed class PopupDravikFivePlayerSelect : BasePopup
{
    public static string Path() => "Prefabs/Outgame/DravikFive/PopupDravikFivePlayerSelect";

    protected override Node Layout() => Dialog(
        title: _Title = Heading(VorgelGameMode.DravikFive.Title()!),
        body: Column(Icon("Icons/Mode/DravikFive", 128), Paragraph("5人で力を合わせて脱出しよう！")),
        buttons: [_NoButton = QuietButton()]);
}
