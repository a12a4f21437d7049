namespace Torvane0.Database;

/// <summary>A map with its match time, speeds, monster timing and mode tags.</summary>
[Table("map")]
public sealed class MapEntity : CommonUnlockEntity
{
    private const int ExBossMapId = 997;
    private const int ExExBossMapId = 985;

    public MapEntity() { }

    public MapEntity(int mapId) => MapId = mapId;

    /// <summary>The stand-in row of an offline boss stage.</summary>
    public MapEntity(OfflineMapType type)
    {
        IsEx = type == OfflineMapType.ExNormal;
        IsExEx = type == OfflineMapType.ExEx;
        MapId = IsEx ? ExBossMapId : ExExBossMapId;
    }

    /// <summary>Number of the map layout.</summary>
    [Column("map_id")] public int MapId { get; init; }

    [Column("is_boss")] public bool IsEx { get; init; }
    [Column("is_ex_boss")] public bool IsExEx { get; init; }

    /// <summary>Comma list of mode and theme tags; empty for an ordinary map.</summary>
    [Column("map_type")] public string MapType { get; init; } = "";

    /// <summary>1: tower boss stage, 2: extra tower boss stage.</summary>
    [Column("tower_boss")] public int TowerBossType { get; init; }

    /// <summary>Match time in seconds, unless the debug menu forces another.</summary>
    [Column("time")]
    public int TimeLimit { get => DebugService.Race.ForcedTimeLimit > 0 ? DebugService.Race.ForcedTimeLimit : field; set; } = 100;

    /// <summary>Weight of the map in random map choice.</summary>
    [Column("lot")] public int Lot { get; init; }

    /// <summary><c>PassiveStatusType</c> that the player's own character has during the whole match (0: none).</summary>
    [Column("endless_item")] public int EndlessItem { get; init; }

    /// <summary>Move step of the human characters on this map.</summary>
    [Column("human_speed")] public float HumanSpeed { get; init; }

    /// <summary>Seconds into the match at which monsters appear.</summary>
    [Column("blue_appear_time")] public List<string> BlueAppearTimes { get; init; } = ["10", "70", "130"];

    /// <summary>Barrier time of the match in seconds.</summary>
    [Column("barrier_time")] public float BarrierTime { get; init; } = 240;

    /// <summary>Special-event group during which the map is active (0: always).</summary>
    [Column("special_event_group_id")] public int SpecialEventGroupId { get; init; }

    /// <summary>The least size of the light in the dark, then its steps.</summary>
    public List<float> DarkSizeInfo { get; private set; } = [];

    [Column("dark_size")] private string DarkSizeText { get; init; } = "";

    /// <summary>Row of the map camera parameter table.</summary>
    [Column("camera_param_id")] public int CameraParamId { get; init; }

    /// <summary>Last application version that may play the map on iOS.</summary>
    [Column("last_version_ios")] public string LastVersionIOS { get; init; } = "";

    /// <summary>Last application version that may play the map on Android; empty means never.</summary>
    [Column("last_version_android")] public string LastVersionAndroid { get; set; } = "";

    /// <summary>Not stored in the table.</summary>
    public string Title { get; init; } = "";

    public string LastVersion => LastVersionAndroid;

    protected override void OnLoaded(DataRow row) =>
        DarkSizeInfo = [.. DarkSizeText.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(size => (float)Cell.ToReal(size))];
}
