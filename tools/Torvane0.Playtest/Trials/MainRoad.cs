/*
 * Finds a way through the game's screens by tapping whichever known target is in reach, with no
 * plan of which screen follows which. ReachHome and ReachMatch differ only in their targets and
 * their test of arrival; Walk looks and taps for both. A walk also returns normally when the game
 * asks to quit, so a caller must check for that before relying on having arrived.
 */
namespace Torvane0.Playtest;

/// <summary>A stubborn player, who answers every dialog and sets out again from wherever it has left him.</summary>
internal static class MainRoad
{
    /// <summary>Longer than any wait that the game means, the whole download on a slow line included.</summary>
    private const float Patience = 1500;
    private const int MostTaps = 80;

    private static readonly Word[] Answers =
        Words("PopupComplete/Button PopupPractice/Button PopupImageInformation/Button \"OK\" PopupTutorial/Next \"閉じる\" \"やめる\"");
    /// <summary>
    /// Earlier words win when several are in reach, so dialogs are answered before the road goes
    /// on.
    /// </summary>
    private static readonly Word[] ToHome =
    [
        .. Answers,
        .. Words("ToggleAgree TopScreen/Start \"ホームへ\" ButtonResultHome Header/Back Footer/Home"),
        .. Words("\"ガチャTOPへ\" \"スキップ\" \"つぎへ\" TapZone \"戻る\" \"次の勝負へ\" \"ショップへ\" \"ルーレットへ\" \"まわす\" Button_Back Button_Close"),
        .. Words("ButtonGachaInfinite_Result_Next \"結果を見る\" \"キャンセル\" Leave \"退出する\""),
    ];

    private static readonly Word[] ToMatch = [.. Answers, .. Words("TopScreen/Start Play Survival")];

    private static bool IsInMatch => SceneType.Ingame.IsNow() && IngameService.HasCompletedCountDown;

    /// <summary>
    /// Home is quiet when Play stays in reach for 2 seconds, looked at every 10 frames. A dialog
    /// that covers it in that time makes the test false, and the walk goes on to answer it.
    /// </summary>
    [ScriptCommand("reach-home", "goes from the launch or a result to a quiet home screen, through any dialogs; stops if the game quits")]
    public static void ReachHome(ScriptRun run) =>
        Walk(run, ToHome, () => IsInReach("Play") && !run.TryUntil(() => !IsInReach("Play"), 2, 10));

    [ScriptCommand("main-road", "goes on from there into a survival match, wins it and comes home")]
    public static void Play(ScriptRun run)
    {
        ReachHome(run);
        ReachMatch(run);
        if (App.IsQuitRequested)
            return;
        MainController.Instance!.OnTapWinDebug();
        ReachHome(run);
    }

    public static void ReachMatch(ScriptRun run) => Walk(run, ToMatch, () => IsInMatch);

    private static void Walk(ScriptRun run, Word[] targets, Func<bool> hasArrived)
    {
        for (int taps = 0; taps < MostTaps; taps++)
        {
            var (isOver, point) = (false, default(Vector2?));
            // Leaves its findings in isOver and point. Arrival is tested first, so targets are
            // only searched while the walk must go on.
            bool IsDecided() => (isOver = App.IsQuitRequested || hasArrived()) || (point = SceneView.FirstInReach(targets)) is not null;
            if (!run.TryUntil(IsDecided, Patience, 20))
                throw new ScriptException($"the player is stuck here:\n{SceneView.Describe()}");
            if (isOver)
                return;
            // Comes before the tap, which may be the one on TopScreen/Start.
            SkipFirstTutorial();
            HandCommands.TapAt(run, point!.Value);
            run.Seconds(0.6f);
            if (IsInReach("ToggleAgree"))
                run.Do("tap-if \"同意してはじめる\"");
        }
        throw new ScriptException($"the road leads nowhere in {MostTaps} taps");
    }

    /// <summary>It would lead into a match of its own.</summary>
    private static void SkipFirstTutorial()
    {
        if (IsInReach("TopScreen/Start") && !MainTutorialPhase.CompletedMainTutorial.HasCompleted())
            MainTutorialPhase.CompletedMainTutorial.Complete();
    }

    private static bool IsInReach(string name) => SceneView.IsInReach(new Word(name, false));

    /// <summary>
    /// Parse takes the first word as the command, so "tap" is put in front to keep the whole text
    /// as arguments, quoted or bare.
    /// </summary>
    private static Word[] Words(string text) => ScriptLine.Parse("", $"tap {text}")!.Arguments;
}
