namespace Torvane0.Outgame.Popup;

/// <summary>Announces a season, once.</summary>
public sealed class PopupNewSeason : BasePopup, IPopupSeasonNotice
{
    // TODO(ranking): the popup
    public static Task ShowIfEnable() => Task.CompletedTask;
}
