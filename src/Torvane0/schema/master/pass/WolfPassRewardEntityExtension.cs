namespace Torvane0.Database;

/// <summary>Reads the parameter list of a wolf pass reward.</summary>
public static class WolfPassRewardEntityExtension
{
    public static int[] ItemParams(this WolfPassRewardEntity entity) => entity.item_params.IntArray();
}
