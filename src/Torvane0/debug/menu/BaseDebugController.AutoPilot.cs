namespace Torvane0.Debugging;

// The auto-pilot's hand: it answers whatever popup waits, and on the home screen starts the next match.
partial class BaseDebugController
{
    private const double AutoPilotSeconds = 2;

    private void StartAutoPilot() => Observable.Interval(TimeSpan.FromSeconds(AutoPilotSeconds)).Subscribe(_ =>
    {
        if (DebugService.AutoPilot.IsNow && !_debugCanvas.Node.Active && !CommonLoading.I.IsShown)
            Fly();
    }).AddTo(this);

    private static void Fly()
    {
        // A popup's "no" declines its offer. One that only tells something offers just the other button.
        if (PM.I.GetComponentsInChildren<BasePopup>().FindLast(popup => !popup.IsHiding) is { } popup)
            (IsOffered(popup.OkButton) && !IsOffered(popup.NoButton) ? popup.OkEvent : popup.NoEvent)?.Invoke();
        else if (Scene.Find<HomeScreen>() is not null)
            OutgameMatchingService.JoinMatchingRoomIfEnable(DebugService.AutoPilot.Type.ToVorgelGameMode()).Forget();
    }

    private static bool IsOffered(Button? button) => button is { Node.Active: true };
}
