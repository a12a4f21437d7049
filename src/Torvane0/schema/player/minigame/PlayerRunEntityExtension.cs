namespace Torvane0.Database;

/// <summary>The pass that makes runs free.</summary>
public static class PlayerRunEntityExtension
{
    public static bool HasExPass(this PlayerRunEntity? playerData) =>
        playerData is { ExPassExpireAt: > 0 } && MWUtil.Time.GetRunningNow() < playerData.ExPassExpireAt;
}
