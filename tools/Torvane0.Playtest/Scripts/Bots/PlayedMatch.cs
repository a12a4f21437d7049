namespace Torvane0.Playtest;

/// <summary>The match as commands and bots need it: without one, the script fails.</summary>
internal static class PlayedMatch
{
    public static GridController Field => GridController.Instance ?? throw new ScriptException("there is no field");

    public static PlayerChara Me => ThisMatch.Me ?? throw new ScriptException("there is no own character");
}
