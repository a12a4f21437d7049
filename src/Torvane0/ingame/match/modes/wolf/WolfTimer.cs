namespace Torvane0.Ingame;

/// <summary>The count of open valves in the wolf game, which has no time limit, so its clock counts up.</summary>
public sealed class WolfTimer : DravikFiveMain
{
    private const double MostShown = 999;

    protected override double ShownSeconds => Math.Min(IngameService.PastTime, MostShown);
}
