namespace Torvane0.Ingame;

/// <summary>Points to a goal: a gate, a flag, a valve or a virus box.</summary>
[Prefab(PrefabsType.RaceExitSearch), Prefab(PrefabsType.RaceFlagSearch)]
public sealed class ExitSearch : DirectionSearch
{
    public Label Text { get; private set; } = null!;

    public void Refresh(GridCell me, GridCell target) => Aim(me, target);

    protected override Node Layout() => Hud.Plate(Compass(), Text = Outlined(size: Theme.TextSmall).Growing()).Tall(68);
}
