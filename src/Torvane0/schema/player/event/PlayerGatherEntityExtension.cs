/*
 * Works out the medal balance as progress minus paid, and names the analytics band from progress
 * alone, so spending never moves a player to a lower band.
 */
namespace Torvane0.Database;

/// <summary>The medals that a player holds, and their analytics bands.</summary>
public static class PlayerGatherEntityExtension
{
    public static int OwnedCount(this PlayerGatherEntity playerData) => Math.Max(playerData.Progress - playerData.Paid, 0);

    public static string GetAnaLogTokenEvent(int progress, int gatherId)
    {
        var width = progress switch
        {
            <= 1000 => 100,
            <= 10000 => 1000,
            _ => 5000,
        };
        // Subtracting 1 keeps a multiple of the width in the band it ends: 1000 gives 901_1000,
        // 1001 gives 1001_2000, and 0 gives 1_100.
        var below = Math.Max(progress - 1, 0) / width * width;
        return $"Gather:TotalToken:{gatherId}:{below + 1}_{below + width}";
    }

    public static string GetAnaLogTokenEvent(this PlayerGatherEntity playerData, int gatherId) =>
        GetAnaLogTokenEvent(playerData.Progress, gatherId);
}
