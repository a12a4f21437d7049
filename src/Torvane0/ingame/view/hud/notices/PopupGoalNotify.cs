namespace Torvane0.Ingame;

/// <summary>Tells the racer who has picked up the flag to head for the goal.</summary>
public sealed class PopupGoalNotify : PassingNotice
{
    public static string Path() => $"{DirectoryType.Prefabs}/{DirectoryType.Outgame}/Race/PopupGoalNotify";

    protected override Node Layout() => Banner(Icon("Textures/TreasureItem/RaceGoalKey", 112), "旗をゲット！", "ゴールを目指そう");
}
