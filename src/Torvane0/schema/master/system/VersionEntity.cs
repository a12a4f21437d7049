namespace Torvane0.Database;

/// <summary>The single row of the version file: which game files are current and which application versions may still play.</summary>
[Table("version_info")]
public sealed class VersionEntity : CommonMasterEntity
{
    /// <summary>Version of game file 1.</summary>
    [Column("area_version")] public int Game1Version { get; init; }

    /// <summary>Version of game file 2.</summary>
    [Column("game_2_version")] public int Game2Version { get; init; }

    /// <summary>Version of game file 3.</summary>
    [Column("game_3_version")] public int Game3Version { get; init; }

    /// <summary>Version of game file 4.</summary>
    [Column("game_4_version")] public int Game4Version { get; init; }

    /// <summary>Oldest application version allowed on iOS.</summary>
    [Column("min_version_ios")] public string MinVersionIos { get; init; } = "";

    /// <summary>Oldest application version allowed on Android.</summary>
    [Column("min_version_android")] public string MinVersionAndroid { get; init; } = "";

    /// <summary>Store link of the force-update dialog on iOS.</summary>
    [Column("force_update_link_ios")] public string ForceUpdateLinkIos { get; init; } = "";

    /// <summary>Store link of the force-update dialog on Android.</summary>
    [Column("force_update_link_android")] public string ForceUpdateLinkAndroid { get; init; } = "";

    /// <summary>1: a game file is downloaded again whenever it is not yet marked ready in this run, whatever its version.</summary>
    [Column("every_time_update")] public int EveryTimeUpdate { get; init; }
}
