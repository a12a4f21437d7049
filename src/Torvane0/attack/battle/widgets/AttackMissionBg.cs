namespace Torvane0.Outgame;

/// <summary>The mission's plate, which is lit while its reward waits.</summary>
public sealed class AttackMissionBg(bool isReady) : Component
{
    public bool IsReady => isReady;

    protected override Node Layout() => Sliced("UI/Kit/Row").Holding(isReady ? Highlight() : null);
}
