namespace Torvane0.Database;

/// <summary>The running medal event and the settings of its portal.</summary>
public static class GatherEntityExtension
{
    /// <summary>The first event that is unlocked now.</summary>
    public static GatherEntity? Current => MasterDatas.List<GatherEntity>().Find(gather => MasterDatas.IsUnlock(gather));

    /// <summary>The player's medals in the event; a fresh row before the first.</summary>
    public static PlayerGatherEntity PlayerRow(this GatherEntity gather) => PlayerDatas.List<PlayerGatherEntity>().Get(gather.id);

    /// <summary>The event's first open value of a kind.</summary>
    public static int? LimitedValue(this GatherEntity gather, GatherLimitedTimeParamType type) =>
        MasterDatas.List<GatherLimitedTimeParamEntity>()
            .Find(row => row.gather_id == gather.id && row.ParamType() == type && MasterDatas.IsUnlock(row))?.param_value;

    public static PortalType PortalType(this GatherEntity gather) => (PortalType)gather.is_potal;

    public static bool IsPortal(this GatherEntity gather) => gather.is_potal > 0;

    public static PortalLinkButtonType PortalLinkButtonType(this GatherEntity gather) => (PortalLinkButtonType)gather.link_button_type_int;
}
