namespace Torvane0.Common.Enum;

/// <summary>The mode that the debug auto-pilot plays again and again.</summary>
public enum AutoPilotType
{
    None,
    Vs100,
    Race,
    DravikFive,
    Gati,
    End,
}

/// <summary>The auto-pilot's menu mark and game mode.</summary>
public static class AutoPilotTypeExt
{
    public static string IsNowCheckString(this AutoPilotType type) => type == DebugService.AutoPilot.Type ? "* " : "";

    public static VorgelGameMode ToVorgelGameMode(this AutoPilotType type) => type switch
    {
        AutoPilotType.Race => VorgelGameMode.Race,
        AutoPilotType.DravikFive => VorgelGameMode.DravikFive,
        AutoPilotType.Gati => VorgelGameMode.Gati,
        _ => VorgelGameMode.Vs100,
    };
}
