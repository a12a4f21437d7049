namespace Torvane0.Database;

/// <summary>The running medal event and the settings of its portal.</summary>
public static class GatherEntityExtension
{
    /// <summary>The first event that is unlocked now.</summary>
    public static GatherEntity? Current => MasterDatas.List<GatherEntity>().Find(gather => MasterDatas.IsUnlock(gather));

    public static PortalType PortalType(this GatherEntity gather) => (PortalType)gather.is_potal;

    public static bool IsPortal(this GatherEntity gather) => gather.is_potal > 0;

    public static PortalLinkButtonType PortalLinkButtonType(this GatherEntity gather) => (PortalLinkButtonType)gather.link_button_type_int;
}
