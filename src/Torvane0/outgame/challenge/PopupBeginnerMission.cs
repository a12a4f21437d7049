namespace Torvane0.Outgame.Popup;

/// <summary>The list of beginner missions.</summary>
public sealed class PopupBeginnerMission : BasePopup
{
    // TODO(challenge): the popup
    public static Task ShowAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}
