namespace Torvane0.Outgame.Gather;

/// <summary>What lies behind a prize: lit while the box holds a copy, sunken afterwards.</summary>
public sealed class GatherGachaCellBg(bool isRare) : Component
{
    private Node _normal = null!;
    private Node _cleard = null!;

    public bool HasCleard
    {
        set => (_cleard.Active, _normal.Active) = (value, !value);
    }

    protected override Node Layout() => FullScreen(
        _normal = Sliced("UI/Kit/Row").Filling().Holding(isRare ? Highlight().Node : null),
        _cleard = Sliced("UI/Kit/Well").Filling().Hidden());
}
