namespace Torvane0.Database;

/// <summary>The resource version and the multiplayer channel of one application version.</summary>
[Table("released_resource")]
public sealed class ReleasedResourceEntity : CommonMasterEntity
{
    /// <summary>Application version the row applies to.</summary>
    [Column("app_version")] public string AppVersion { get; init; } = "";

    /// <summary>Resource-bundle version for Android.</summary>
    [Column("android_res_version")] public string AndroidResVersion { get; init; } = "";

    /// <summary>Resource-bundle version for iOS.</summary>
    [Column("ios_res_version")] public string IOsResVersion { get; init; } = "";

    /// <summary>Limit of simultaneous players on the multiplayer service for this version.</summary>
    [Column("android_ccu_max")] public int CcuMax { get; init; }

    /// <summary>Multiplayer channel name of this version (the column name is spelled with three n).</summary>
    [Column("android_channnel")] public string Channel { get; set; } = "";

    protected override void OnLoaded(DataRow row)
    {
        if (Channel.Length == 0)
            Channel = CommonService.CurrentAppVersion;
    }
}
