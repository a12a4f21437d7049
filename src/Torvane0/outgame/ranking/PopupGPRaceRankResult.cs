namespace Torvane0.Outgame.Popup;

/// <summary>The final rank of an ended grand prix.</summary>
public sealed class PopupGPRaceRankResult : BasePopup
{
    // TODO(ranking): the popup
    public static Task ShowIfEnable() => Task.CompletedTask;
}
