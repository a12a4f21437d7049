namespace Torvane0.Core;

public static partial class MWGameManager
{
    /// <summary>The big flag that the teams are fighting over; ids count from 1.</summary>
    public static int ActiveBigFlagId { get; set; }

    /// <summary>The job of a ranking position among <paramref name="pn"/> players. The podium earns its jobs in any field.</summary>
    public static TeamJob GetTeamJob(int rank, int pn)
    {
        if (rank < 1 || pn < rank)
        {
            return TeamJob.Normal;
        }

        var percentile = (float)rank / pn * 100;
        return (rank, percentile) switch
        {
            (1, _) or (_, <= 1) => TeamJob.God,
            (2, _) or (_, <= 4) => TeamJob.Expert,
            (3, _) or (_, <= 10) => TeamJob.Stronger,
            _ => TeamJob.Normal,
        };
    }

    /// <summary>The first row of each skin, by skin id. A skin that is owned twice is marked new, in memory only.</summary>
    public static List<PlayerSkinEntity> GetRemovedDuplicatePlayerSkins(List<PlayerSkinEntity>? targetList)
    {
        var kept = new Dictionary<int, PlayerSkinEntity>();
        foreach (var skin in targetList ?? [])
        {
            if (!kept.TryAdd(skin.SkinId, skin))
            {
                kept[skin.SkinId].IsNew = true;
            }
        }

        return [.. kept.Values.OrderBy(skin => skin.SkinId)];
    }
}
