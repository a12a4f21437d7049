/*
 * Maps a venom type to the tiles and the sheet it is drawn with; a new type needs an arm in both
 * switches, or it gets no tiles and sheet 0.
 */
namespace Torvane0.Ingame;

public enum VenomType { Barrier, Ice }

/// <summary>Which tiles the mist and each kind of venom are drawn with.</summary>
public static class VenomTypeExtension
{
    private static readonly int[] MistTiles = [135, 136, 137, 138, 139];
    private static readonly int[] FrostTiles = [17, 18, 19, 20, 21, 22];

    /// <summary>
    /// Returns the shared array itself, so callers must not write to it.
    /// </summary>
    public static int[] TileIds(this VenomType type) => type switch
    {
        VenomType.Barrier => MistTiles,
        VenomType.Ice => FrostTiles,
        _ => [],
    };

    public static int TileSheetId(this VenomType type) => type switch
    {
        VenomType.Barrier => 9,
        VenomType.Ice => 26,
        _ => 0,
    };
}
