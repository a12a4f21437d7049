namespace Torvane0.Outgame.Popup;

/// <summary>The final rank and reward of an ended season or medal event.</summary>
// TODO(ranking): the popup
public sealed class PopupSeasonRankResult : BasePopup, IPopupSeasonNotice
{
    public static Task ShowSeasonIfEnable(CancellationToken cancellationToken) => Task.CompletedTask;

    public static Task ShowGatherIfEnable() => Task.CompletedTask;
}
