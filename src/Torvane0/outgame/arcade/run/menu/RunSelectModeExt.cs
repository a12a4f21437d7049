namespace Torvane0.Run.Outgame;

/// <summary>The picture at the head of the run menu.</summary>
public static class RunSelectModeExt
{
    public static string LogoPath(this RunSelectMode mode, int resourceId) =>
        $"{RunImageTypeExtension.RunHome}{(mode == RunSelectMode.Hard ? "hard" : "normal")}/{resourceId:000}";
}
