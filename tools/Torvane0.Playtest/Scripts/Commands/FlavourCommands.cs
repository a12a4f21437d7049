namespace Torvane0.Playtest;

/// <summary>Playing another flavour than the one that was built.</summary>
internal static class FlavourCommands
{
    [ScriptCommand("flavour", "as the first line: plays Development or Staging, which have the debug tools")]
    private static void Choose(ScriptRun run, Flavour flavour) => ApplicationExtension.Flavour = Scene.Name.Length == 0
        ? flavour
        : throw new ScriptException("the flavour must be chosen before the game is launched");
}
