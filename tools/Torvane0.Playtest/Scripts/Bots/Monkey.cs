using Fenmoor.SharedOutGame.Lottery.Scripts.View;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Torvane0.Playtest;

/// <summary>
/// A player with no plan, but curious: it prefers what it has tapped least, and leaves a place that it has tired of. Like any player it
/// taps twice, looks away, and loses its line. It has a random source of its own, so the game's draws do not shift with its choices.
/// </summary>
/// <param name="favourites">Targets that it never tires of, which draw it into one part of the game.</param>
internal sealed partial class Monkey(ScriptRun run, Word[] favourites)
{
    private const int ActionsUntilBored = 60;
    private const int ActionsUntilLifted = 10;
    private const int TrailLength = 14;

    /// <summary>Longer than any wait that the game means outside a match.</summary>
    private const float LongestWait = 180;

    private static readonly Key[] Keys = [Key.Up, Key.Down, Key.Left, Key.Right, Key.Space, Key.Enter, Key.Backspace];
    private static readonly string[] Texts = ["a", "テスト", "12345", "<color=red>", "' OR 1=1 --", "../", "🙂", "  "];

    private static readonly Word[] WaysOut = ScriptLine.Parse(
        "",
        "tap PopupComplete/Button Button_Close Close \"閉じる\" ButtonResultHome TopScreen/Start Footer/Home Header/Back \"OK\" "
        + "\"ガチャTOPへ\" \"スキップ\" \"戻る\" JumpTitle/Button_Back")!.Arguments;

    private readonly Random _random = new(run.Job.Seed + run.Job.NextLine);
    private readonly Dictionary<string, int> _taps = [];
    private (string Place, int Actions) _stay;

    public static bool IsHome => PressPoint(new Word("Play", false)) is not null;

    /// <summary>How many actions went to each screen, popup and kind of match.</summary>
    public Dictionary<string, int> Places { get; } = [];

    public Queue<string> Trail { get; } = [];

    private static string Place =>
        Front<WinnerAnnouncementPopup>() ?? Front<SamplePopupBase>() ?? Front<BasePopup>()
        ?? (SceneType.Ingame.IsNow() ? $"Ingame.{IngameService.CurrentGameMode}.{IngameService.CurOfflineMapType}" : null)
        ?? Front<HighLowScreen>() ?? Front<ConsecutiveTapScreen>() ?? Front<GachaContent>() ?? Front<AttackBaseResult>()
        ?? Front<OutgameBaseScreen>() ?? Scene.Name;

    private static bool IsPlaying => SceneType.Ingame.IsNow() && IngameService.HasCompletedCountDown
        && GridController.Instance.IfAlive()?.MyChara is { IsDead: false } && PressPoint(new Word("ButtonResultHome", false)) is null;

    /// <summary>
    /// One action, and a pause that is often shorter than any transition. It never wins or climbs by itself, so some of that is given.
    /// </summary>
    public void Roam()
    {
        Live();
        string place = Place;
        Places[place] = Places.GetValueOrDefault(place) + 1;
        _stay = (place, place == _stay.Place ? _stay.Actions + 1 : 0);
        if (_stay.Actions == ActionsUntilBored && IsPlaying && _random.Next(2) == 0)
            MainController.Instance?.OnTapWinDebug();
        if (SceneType.Jump.IsNow() && _random.Next(ActionsUntilLifted) == 0)
            Lift();
        if (_stay.Actions > ActionsUntilBored)
        {
            Leave();
            return;
        }
        Act();
        run.Step(_random.Next(4) == 0 ? _random.Next(60) : _random.Next(8));
    }

    public void Leave()
    {
        // A way out may only lead to a question, so now and then something else is tried.
        if (_random.Next(4) > 0 && WaysOut.Select(PressPoint).FirstOrDefault(point => point is not null) is { } wayOut)
            Tap(wayOut);
        else
            Act();
        run.Seconds(SceneType.Ingame.IsNow() ? 4 : 1);
        if (!SceneType.Ingame.IsNow())
            run.Until(
                () => App.IsQuitRequested || !SceneType.Outgame.IsNow() || !CommonLoading.I.IsShown, "still loading", LongestWait, 10);
    }

    private static string? Front<T>() where T : Component => Scene.FindAll<T>().LastOrDefault()?.GetType().Name;

    private static Vector2? PressPoint(Word target) => SceneView.FirstInReach(target);

    private static string Describe(Node node) => $"{node.Path} {node.GetComponentInChildren<Label>()?.PlainText.ReplaceLineEndings("")}";

    /// <summary>Puts a jump that is still near the ground, where no fall could end it, somewhere in the course.</summary>
    private void Lift()
    {
        const int LowestFatalHeight = 20, Summit = 340;
        if (Scene.Find<GameStatement>()?.Data.Value is { GameStatementType: GameStatementType.Now, ThisGameScore: < LowestFatalHeight })
            Scene.Find<JumpPlayer>()!.Node.Position = new Vector3(0, _random.Next(LowestFatalHeight, Summit), 0);
    }

    private void Act()
    {
        var anywhere = new Vector2(_random.Next(Screen.Width), _random.Next(Screen.Height));
        switch (_random.Next(20))
        {
            case < 5 when Favourite() is { } favourite:
                Tap(favourite);
                break;
            case < 12:
                Tap(FreshControl() ?? anywhere);
                break;
            case < 14:
                Tap(anywhere, seconds: _random.Next(8) == 0 ? 1.5f : 0);
                break;
            case < 17:
                HandCommands.DragFrom(run, anywhere, new Vector2(_random.Next(-300, 300), _random.Next(-300, 300)), 0.15f);
                break;
            case < 19:
                run.Do($"key {Keys[_random.Next(Keys.Length)]} 0.2");
                break;
            default:
                Input.Queue.Text(Texts[_random.Next(Texts.Length)]);
                break;
        }
    }

    private void Tap(Vector2 point, float seconds = 0)
    {
        if (HitTest.At(point)?.GetComponentInParent<Control>() is { } control)
        {
            string name = Describe(control);
            _taps[name] = _taps.GetValueOrDefault(name) + 1;
            Trail.Enqueue($"  frame {Time.Frame}, {Place}: {name}");
            if (Trail.Count > TrailLength)
                Trail.Dequeue();
        }
        HandCommands.TapAt(run, point, seconds);
        if (_random.Next(8) > 0)
            return;
        run.Step(_random.Next(90));
        HandCommands.TapAt(run, point);
    }

    private Vector2? Favourite() => favourites.OrderBy(_ => _random.Next()).Select(PressPoint).FirstOrDefault(point => point is not null);

    // A control's chance falls with its taps, so the header and the footer do not keep calling the monkey away.
    private Vector2? FreshControl() => Scene.FindAll<Control>()
        .OrderBy(control => -Math.Log(1 - _random.NextDouble()) * Math.Pow(1 + _taps.GetValueOrDefault(Describe(control)), 1.5))
        .Select(control => SceneView.PressPoint(control)).FirstOrDefault(point => point is not null);
}
