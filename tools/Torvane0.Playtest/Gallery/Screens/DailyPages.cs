/*
 * Stages the daily bingo popup as a gallery picture, with Frames raised to 60.
 */
namespace Torvane0.Playtest;

/// <summary>The daily games.</summary>
internal static class DailyPages
{
    [Gallery("daily/PopupBingo", Frames = 60)]
    public static void Bingo(ScriptRun run) => PopupBingo.ShowPopup(null);
}
