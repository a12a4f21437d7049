/*
 * Adds a plate with place and field size below the clock inherited from TowerTimer. Refresh has to
 * be called from outside with the current map, and does nothing without a live one.
 */
namespace Torvane0.Ingame;

/// <summary>The clock of a race, with the player's place among the racers.</summary>
[Prefab(PrefabsType.RaceMain)]
public sealed class RaceTimer : TowerTimer
{
    private const int PlaceWithoutRacer = 5;

    private Label _textCurRacePlace = null!;
    private Label _textMaxRacePlace = null!;

    public void Refresh(GridController? map)
    {
        if (!map.IsAlive)
            return;

        RefreshCountUp((float)IngameService.PastTime);
        // A place below 1 is shown as 1; without a live character the fixed fallback stands in.
        _textCurRacePlace.Text = $"{(map.MyChara.IsAlive ? Math.Max(1, map.MyChara.RacePlace) : PlaceWithoutRacer)}";
        var racers = map.GatiPlayers;
        // Racers who finished and left the map still count: 3 on the map and 2 in the goal give
        // /5.
        _textMaxRacePlace.Text = $"/{Math.Max(1, racers.Count + RaceGameService.PlayerIdsInGoalButNotOnMap(racers).Count)}";
    }

    protected override Node Layout() => Column(base.Layout(), Hud.Plate(
        Icon("Icons/Mode/Race", 40),
        _textCurRacePlace = GoldText("1"),
        Outlined("位"),
        _textMaxRacePlace = Outlined().Tinted(Theme.Muted)).Tall(68)).Gap(6).Aligned(Anchor.Left);
}
