namespace Torvane0.Database;

/// <summary>Tells the featured rewards of a track.</summary>
public static class GatherRewardaEntityExtension
{
    public static bool IsPickUp(this GatherRewardEntity entity) => entity.is_pick_up > 0;
}
