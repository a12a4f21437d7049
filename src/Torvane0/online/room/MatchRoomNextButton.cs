/*
 * Leads the master through opening the room and starting the match with one button. Bind, called
 * from the screen's OnStart, adds the tap handler after a delay and a Refresh on every frame.
 * Refresh takes visibility, touch, text and colours from the current room state, and Advance reads
 * that state again at the tap.
 */
namespace Torvane0.Online;

/// <summary>The master's button: it opens a friend room and, outside production, starts the match at once.</summary>
public sealed class MatchRoomNextButton : Component
{
    private const int DeafSeconds = 2;

    private static readonly Color TouchableColor = Color.Hex(0x8aaef7);
    private static readonly Color UntouchableColor = Color.Hex(0x354461);

    private Button _button = null!;

    public static bool CanShow() => Multiplayer.IsMasterClient && (!ApplicationExtension.IsPrd || FriendMatchService.IsNow());

    public static bool CanTouch() => ApplicationExtension.IsPrd
        ? MatchRoomService.CurrentState == MatchRoomState.ClosedRoom
        : MatchRoomService.CurrentState != MatchRoomState.ReadyToIngame;

    protected override Node Layout() => _button = QuietButton("").Wide(400).Hidden();

    // The screen drives it, since a hidden node gets no hooks of its own.
    public void Bind(Component screen)
    {
        // For the first 2 seconds a tap does nothing, even if Refresh already shows the button as
        // touchable.
        screen.After(DeafSeconds, () => _button.OnClick.RefreshListenerWithSE(Advance));
        Observable.EveryUpdate().Subscribe(_ => Refresh()).AddTo(screen);
    }

    private static void Advance()
    {
        // Opening the window turns ClosedRoom into OpenRoom, so a second tap raises the start
        // event, whose handler sets IsDebugStarted on each receiver; the room cache also delivers
        // it to players who join later. In ReadyToIngame neither branch runs.
        if (MatchRoomService.CurrentState == MatchRoomState.ClosedRoom)
            MatchRoomService.OpenWindow();
        else if (MatchRoomService.CurrentState == MatchRoomState.OpenRoom)
            PhotonManager.I.RaiseEvent(RaiseEventType.TapGameStartBtn, Receivers.All, EventCaching.AddToRoomCache);
    }

    private void Refresh()
    {
        SetActive(CanShow());
        _button.Interactable = CanTouch();
        var label = _button.Label!;
        label.Text = MatchRoomService.CurrentState.GetNextButtonText() ?? "";
        label.FontSize = label.Text.Contains('\n') ? Theme.TextSmall : Theme.TextLarge;
        (label.Color, label.OutlineColor) = _button.Interactable ? (TouchableColor, Theme.Ink) : (UntouchableColor, Color.White);
    }
}
