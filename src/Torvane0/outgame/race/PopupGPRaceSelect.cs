namespace Torvane0.Outgame.Popup;

/// <summary>The grand prix and its qualifier.</summary>
public sealed class PopupGPRaceSelect : BasePopup, IPopupRaceGp
{
    public Action<int>? OnStartGPRace { get; set; }

    // TODO(race): tickets, times and rewards
    protected override Node Layout() => Dialog(_Title = Heading("グランプリ"), buttons: [_NoButton = QuietButton()]);
}
