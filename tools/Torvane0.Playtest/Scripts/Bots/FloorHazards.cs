/*
 * Rates how dangerous the floor will be after some seconds, for Hazards to add to its own
 * forecast. WatchSpikes records when the spikes were last seen up, and Survey counts from then, so
 * Dodger's Step calls it before time passes. Survey fixes the spikes' age once but reads barrels
 * and the marks' clock at each question, so its result should be used at once.
 */
namespace Torvane0.Playtest;

/// <summary>Foresees the dangers of the floor itself: lit barrels, spikes, snares and venom.</summary>
internal static class FloorHazards
{
    private const float SafeSpikeSeconds = 2.7f;
    private const float Hindrance = 400;
    private const float Nuisance = 10;

    private static double _spikesLastUp;

    private static Tilemap? Spikes => Scene.Find<TilemapDeathInterval>()?.GetComponentInChildren<Tilemap>(includeInactive: true);

    public static bool IsTrap(Vector2Int cell) => Scene.Find<TilemapCapture>()?.IsIn(new GridCell(cell)) == true;

    /// <summary>Call often: spikes are trusted only for a while after they were seen to sink.</summary>
    public static void WatchSpikes()
    {
        if (Spikes is { } spikes && Field.IsInDeathInterval(new GridCell(spikes.GetTilePositions().First())))
            _spikesLastUp = Time.Now;
    }

    public static Danger Survey()
    {
        var (spikes, snares, marks) = (Spikes, Scene.Find<TilemapCapture>(), Scene.Find<TilemapBossCapture>()?.MapEffectInfoList ?? []);
        var sunkFor = Time.Now - _spikesLastUp;
        // A place between two cells touches both, so both are summed. On a whole cell they are the
        // same one, and a snare's 400 counts as 800.
        return (place, seconds) => At(new(Vector2.Round(place, MidpointRounding.ToNegativeInfinity)), seconds)
            + At(new(Vector2.Round(place, MidpointRounding.ToPositiveInfinity)), seconds);

        // The worst danger comes first, as only one counts for a cell. Spikes last seen up 2 s ago
        // are trusted for another 0.7 s.
        float At(GridCell cell, float seconds) =>
            Field.TNTs.Exists(barrel => Bursts(barrel, cell, seconds)) ? Hazards.Deadly
            : spikes?.HasTile(cell.Position) == true && (sunkFor < 0.1 || sunkFor + seconds > SafeSpikeSeconds) ? Hazards.Deadly
            : snares?.IsIn(cell) == true || marks.Exists(mark => Bites(mark, cell, seconds)) ? Hindrance
            : Field.IsStandingOnVenomTile(cell) ? Nuisance
            : 0;
    }

    /// <summary>
    /// With 3 s left, the blast counts from 2.2 s to 3.5 s ahead. A diagonal neighbour, 1.41 away,
    /// is within reach; two cells off is not.
    /// </summary>
    private static bool Bursts(TNT barrel, GridCell cell, float seconds) =>
        barrel.State == TNTState.CountingDown && barrel.RemainTime - seconds is > -0.5f and < 0.8f
        && Vector2.Distance(barrel.AnchoredPosition, cell.Position) < 1.9f;

    private static bool Bites(MapEffectInfo mark, GridCell cell, float seconds) =>
        mark.Covers(cell) && MWUtil.Time.GetUtcNow() + seconds - mark.TimeAppearAt is > 1.5 and var age && age < mark.TimeLimit;
}
