namespace Torvane0.Database;

/// <summary>The five master files.</summary>
[Flags]
public enum DownloadMasterTypeFlag
{
    Version = 1,
    Game1 = 2,
    Game2 = 4,
    Game3 = 8,
    Game4 = 16,
}

/// <summary>One of the four game files and the places where its version is kept.</summary>
/// <param name="VersionMember">The member of the version file's row that the quick check reads.</param>
internal sealed record GameMasterFile(
    DownloadMasterTypeFlag Flag,
    string VersionMember,
    Func<VersionEntity, int> Remote,
    Func<PlayerEntity, int> Local,
    Action<PlayerEntity, int> Record)
{
    public static readonly GameMasterFile[] All =
    [
        new(DownloadMasterTypeFlag.Game1, "key_2", row => row.Game1Version, me => me.Game1Version, (me, value) => me.Game1Version = value),
        new(DownloadMasterTypeFlag.Game2, "key_3", row => row.Game2Version, me => me.Game2Version, (me, value) => me.Game2Version = value),
        new(DownloadMasterTypeFlag.Game3, "key_4", row => row.Game3Version, me => me.Game3Version, (me, value) => me.Game3Version = value),
        new(DownloadMasterTypeFlag.Game4, "key_5", row => row.Game4Version, me => me.Game4Version, (me, value) => me.Game4Version = value),
    ];

    public int LocalVersion => Local(PlayerDatas.PlayerEntity);
    public int RemoteVersion => MasterDatas.VersionEntity is { } row ? Remote(row) : 0;

    /// <summary>Makes the next download fetch every game file again.</summary>
    public static void ForgetLocalVersions()
    {
        foreach (var file in All)
            file.Record(PlayerDatas.PlayerEntity, 0);
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
    }
}
