namespace Torvane0.Database;

/// <summary>The ticket price of a run.</summary>
public static class RunEntityExtension
{
    public static int Cost(this RunEntity run, PlayerRunEntity? playerData, RunSelectMode mode) =>
        playerData.HasExPass() ? 0 : mode == RunSelectMode.Hard ? run.cost_hard : run.cost_normal;
}
