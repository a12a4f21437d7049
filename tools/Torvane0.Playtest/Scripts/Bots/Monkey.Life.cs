namespace Torvane0.Playtest;

// What happens to a player beside the playing, and what must hold through it all.
partial class Monkey
{
    private const int ActionsBetweenMishaps = 120;

    /// <summary>The longest that a player is left with nothing to do while the servers answer.</summary>
    private const float LongestHelplessness = 90;

    private int _actionsUntilServersAnswer;

    /// <summary>While they do not, the game may well report that it cannot reach them.</summary>
    public bool DoServersAnswer => _actionsUntilServersAnswer == 0;

    // The arcade games are steered from anywhere on the screen.
    private static bool CanDoAnything =>
        App.IsQuitRequested || IsPlaying || SceneType.Jump.IsNow() || SceneType.Run.IsNow()
        || Scene.FindAll<Control>().Any(control => SceneView.PressPoint(control) is not null);

    /// <summary>An open popup that can be seen nowhere, since an ordinary screen lies over all that it has to tap.</summary>
    private static BasePopup? HiddenPopup => Scene.FindAll<BasePopup>().LastOrDefault(popup =>
        popup is { IsDestroying: false }
        && popup.GetComponentsInChildren<Control>().FindAll(control => control.IsUsable) is { Count: > 0 } controls
        && controls.TrueForAll(IsUnderAScreen));

    private static bool LacksFooter => IsHome && !SceneView.IsInReach(new Word("Footer/Menu", false));

    /// <summary>The servers answer again.</summary>
    public void MendServers()
    {
        if (DoServersAnswer)
            return;
        Array.ForEach(["backend open", "backend stop", "backend start"], run.Do);

        // Requests that met the closed door still have to come back.
        run.Seconds(1);
        _actionsUntilServersAnswer = 0;
    }

    private static bool IsUnderAScreen(Control control) =>
        HitTest.At(HitTest.ScreenCenter(control))?.GetComponentInParent<Canvas>() is { SortingLayer: < SortingLayer.Popup };

    private void Live()
    {
        if (_actionsUntilServersAnswer == 1)
            MendServers();
        _actionsUntilServersAnswer = Math.Max(_actionsUntilServersAnswer - 1, 0);
        if (_random.Next(ActionsBetweenMishaps) == 0)
            MeetMishap();

        if (!CanDoAnything && _random.Next(4) == 0)
        {
            MendServers();
            run.Until(() => CanDoAnything, $"nothing could be tapped or steered on {Place}", LongestHelplessness, 10);
        }

        // Or it would close every video long before its end.
        if (_random.Next(4) == 0)
            run.TryUntil(() => App.IsQuitRequested || Scene.Find<HouseAdvert>() is null, 10, 10);
        if (HiddenPopup is { } popup)
            run.Until(() => App.IsQuitRequested || HiddenPopup is null, $"{popup.GetType().Name} lies behind its screen", everyFrames: 10);
        if (LacksFooter)
            run.Until(() => App.IsQuitRequested || !LacksFooter, "the home screen lacks its footer", everyFrames: 10);
    }

    private void MeetMishap()
    {
        int mishap = _random.Next(6);
        if (mishap == 0)
            run.Seconds(60);
        else if (mishap < 3)
            run.Do($"minimise {_random.Next(1, 90)}");
        else if (DoServersAnswer)
        {
            run.Do(mishap switch { 3 => "backend stop", 4 => "relay-down", _ => "backend maintenance" });
            _actionsUntilServersAnswer = _random.Next(2, 60);
        }
    }
}
