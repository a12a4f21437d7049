/*
 * Closes popups one tap at a time until the goal has stayed in reach for QuietSeconds, then fails
 * if more than the allowed number were met. The local IsInReach does two jobs: it tells whether
 * the goal can be tapped, and at each poll it records the open popups in met.
 */
namespace Torvane0.Playtest;

/// <summary>Counts what a player has to close.</summary>
internal static class PopupCommands
{
    private const float Patience = 60;
    private const float QuietSeconds = 3;
    private const int MostTaps = 60;

    private static readonly Word[] Answers = ScriptLine.Parse(
        "", "tap \"閉じる\" PopupTutorial/Next \"OK\" \"すべてスキップ\" \"やめる\" PopupImageInformation/Button Button_Close")!.Arguments;

    [ScriptCommand("close-popups", "closes popups until the goal stays in reach; fails on more than so many, or on two at once")]
    private static void ClosePopups(ScriptRun run, Word goal, int most)
    {
        List<BasePopup> met = [];
        for (int taps = 0; taps < MostTaps; taps++)
        {
            var point = default(Vector2?);
            // The goal is tried first, so a point is found only while the goal is out of reach,
            // and a null point afterwards means that the goal was reached.
            if (!run.TryUntil(() => IsInReach() || (point = SceneView.FirstInReach(Answers)) is not null, Patience, 10))
                throw new ScriptException("nothing that closes a popup can be reached");
            if (point is { } answer)
            {
                HandCommands.TapAt(run, answer);
                run.Seconds(0.4f);
            }
            else if (!run.TryUntil(() => !IsInReach(), QuietSeconds, 10))
            {
                // Judged only after the quiet time, so the message can name the whole row.
                if (met.Count > most)
                    throw new ScriptException($"{met.Count} popups came in a row: {Names(met)}");
                return;
            }
        }
        throw new ScriptException($"{goal} is not in reach after {MostTaps} taps");

        bool IsInReach()
        {
            // A popup on its way out is ignored, or it would count as lying under the next one.
            var open = PM.I.Node.GetComponentsInChildren<BasePopup>().Where(popup => !popup.IsHiding).ToList();
            if (open.Count > 1)
                throw new ScriptException($"popups lie on top of each other: {Names(open)}");
            // Except keeps a popup that is seen at many polls from being counted twice.
            met.AddRange(open.Except(met));
            return SceneView.IsInReach(goal);
        }
    }

    private static string Names(List<BasePopup> popups) =>
        string.Join(", ", popups.Select(popup => $"{popup.GetType().Name} {popup.Title?.Text}".TrimEnd()));
}
