namespace Torvane0.Database.Service;

/// <summary>The collaboration campaigns: the first kind changes maps and infection, the second is a set of missions.</summary>
public static class IpService
{
    public static IpEntity GetCurrentIp() => MasterDatas.List<IpEntity>().Find(row => MasterDatas.IsUnlock(row)) ?? new();

    public static Ip2Entity GetCurrentIp2() => MasterDatas.List<Ip2Entity>().Find(row => MasterDatas.IsUnlock(row)) ?? new();

    /// <summary><see cref="TaskChallenge.End"/> takes the missions of every task.</summary>
    public static List<Ip2DetailEntity> GetIp2DetailList(int ip2Id, TaskChallenge task = TaskChallenge.End) =>
        MasterDatas.List<Ip2DetailEntity>().FindAll(row => row.Ip2Id == ip2Id && (task == TaskChallenge.End || row.TaskId == task));

    /// <summary>The player's row of a mission, or a new one that is not appended.</summary>
    public static PlayerIp2DetailEntity GetPlayerData(int ip2DetailId) => PlayerDatas.List<PlayerIp2DetailEntity>().Get(ip2DetailId);

    public static List<PlayerIp2DetailEntity> GetPlayerDatas(IEnumerable<Ip2DetailEntity> ip2Details) =>
        [.. ip2Details.Select(mission => GetPlayerData(mission.id))];

    public static int CalcReceivedCount(int ip2Id) => GetPlayerDatas(GetIp2DetailList(ip2Id)).Count(row => row.IsReceived);
}
