namespace Torvane0.Ingame;

/// <summary>The timer once a gate stands open.</summary>
public sealed class DravikFiveDoorOpen : DravikFiveBaseTimer
{
    protected override Node Layout() => Plate(GoldText("脱出！", Theme.TextBody));
}
