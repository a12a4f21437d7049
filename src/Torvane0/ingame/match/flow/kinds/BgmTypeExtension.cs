/*
 * Maps the number of monsters to a track, with 3 and above sharing the last one, and returns a
 * finished task when there is no GAM instance.
 */
namespace Torvane0.Ingame;

/// <summary>The chase music tightens with every monster.</summary>
public static class BgmTypeExtension
{
    public static Task PlayByBlueCount(this BgmType type, int count, CancellationToken ct = default)
    {
        var name = count switch { 0 => "bgm_normal", 1 => "bgm_enemy", 2 => "bgm_doll", _ => "bgm_god" };
        return GAM.I?.PlayBGMAsync(name, type, ct) ?? Task.CompletedTask;
    }
}
