/*
 * Gives each client its script after the wolf has been drawn, by the client's position in a list
 * with the wolf at its head, and plays it line by line.
 */
namespace Torvane0.Playtest;

/// <summary>The wolf is drawn by lot, so a journey cannot know beforehand which client plays which part.</summary>
internal static class WolfCommands
{
    [ScriptCommand("play-role", "plays the first script as the wolf, and the next ones as the humans in the order in which they joined")]
    private static void PlayRole(ScriptRun run, Word[] scripts)
    {
        // The sort is stable, so with B as the wolf, A B C becomes B A C.
        var cast = Multiplayer.Players.OrderByDescending(player => WolfService.WolfPlayerIds.Contains(player.NickName)).ToList();
        // Past the last script the default word has no text, which triggers the exception.
        string script = scripts.ElementAtOrDefault(cast.IndexOf(Multiplayer.LocalPlayer)).Text
            ?? throw new ScriptException("no part is left");
        foreach (var line in ScriptLine.Read(Path.Combine(Path.GetDirectoryName(run.Job.Script)!, script)))
        {
            try
            {
                run.Do(line);
            }
            catch (ScriptException error)
            {
                throw new ScriptException($"{line}\n{error.Message}");
            }
        }
    }
}
