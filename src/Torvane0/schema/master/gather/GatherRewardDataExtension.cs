namespace Torvane0.Database;

/// <summary>Finds the end of the fixed part of a reward track.</summary>
public static class GatherRewardDataExtension
{
    public static bool IsLast(this GatherRewardData entity) =>
        GatherEntityExtension.Current is { } gather
        && MasterDatas.List<GatherRewardEntity>().FindLast(reward => reward.gather_id == gather.id)?.id == entity.id;
}
