namespace Torvane0.Debugging;

// The auto-pilot's hand: it answers whatever popup waits, and on the home screen starts the next match.
partial class BaseDebugController
{
    private const double AutoPilotSeconds = 2;

    private Task _joining = Task.CompletedTask;

    private void StartAutoPilot() => Observable.Interval(TimeSpan.FromSeconds(AutoPilotSeconds)).Subscribe(_ =>
    {
        if (DebugService.AutoPilot.IsNow && !CommonLoading.I.IsShown && IsAtTheControls())
            Fly();
    }).AddTo(this);

    /// <summary>A scene may have several debug menus. The first one flies, while all of them are closed.</summary>
    private bool IsAtTheControls()
    {
        var menus = Scene.FindAll<BaseDebugController>();
        return menus[0] == this && menus.TrueForAll(menu => !menu._debugCanvas.Node.Active);
    }

    private void Fly()
    {
        if (PM.I.GetComponentsInChildren<BasePopup>().FindLast(popup => !popup.IsHiding) is { } popup)
            AnswerTo(popup)?.Invoke();
        else if (_joining.IsCompleted && Scene.Find<HomeScreen>() is not null)
            (_joining = OutgameMatchingService.JoinMatchingRoomIfEnable(DebugService.AutoPilot.Type.ToVorgelGameMode())).Forget();
    }

    /// <summary>A popup's "no" declines its offer; one that only tells something has just the other button, perhaps after a while.</summary>
    private static Action? AnswerTo(BasePopup popup) =>
        IsOffered(popup.NoButton) ? popup.NoEvent
        : IsOffered(popup.OkButton) ? popup.OkEvent
        : popup is { NoButton: null, OkButton: null } ? popup.NoEvent
        : null;

    private static bool IsOffered(Button? button) => button is { Node.Active: true };
}
