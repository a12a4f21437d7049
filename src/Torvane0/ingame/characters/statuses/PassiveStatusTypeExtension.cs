/*
 * One table, ByType, answers what grants a status, its icon and its duration; the extension
 * methods only look their status up in it. A status without a row makes those lookups throw, so a
 * new one needs a row before it is used. Durations come either from master data, by a name built
 * from Parameter, or from the fixed Seconds.
 */
namespace Torvane0.Common.Enum;

/// <summary>What grants each status, how long it lasts and what it looks like.</summary>
public static class PassiveStatusTypeExtension
{
    private const float DefaultSeconds = 60;
    /// <summary>
    /// Seconds, about 27 hours, so in practice the status does not run out during a match.
    /// </summary>
    private const float WholeMatch = 99999;

    private static readonly Dictionary<PassiveStatusType, Traits> ByType = new()
    {
        [PassiveStatusType.None] = new(TreasureType.None, ""),
        [PassiveStatusType.ToleranceToBarrier] = new(TreasureType.GasMask, "UserIconGasMask", Parameter: "gasmask"),
        [PassiveStatusType.SpeedUp] = new(TreasureType.RollerSkate, "UserIconSpeedUp", Parameter: "speedup"),
        [PassiveStatusType.Confusion] = new(TreasureType.ConfusionGas, "UserIconConfusion", Parameter: "confusion"),
        [PassiveStatusType.SpeedDown] = new(TreasureType.SpeedDownGas, "UserIconSpeedDown", Parameter: "speeddown"),
        [PassiveStatusType.SkinOwner] = new(TreasureType.Skin, "UserIconSkinOwner", Seconds: WholeMatch),
        [PassiveStatusType.RaceFlagOwner] = new(TreasureType.RaceGoalKey, "IconFlag", Seconds: WholeMatch),
        [PassiveStatusType.Captured] = new(TreasureType.None, "Captured", Seconds: 9),
    };

    /// <summary>
    /// A row with a Parameter ignores its Seconds. SpeedUp reads race_time_speedup in a race and
    /// item_time_speedup elsewhere, with 60 if the parameter is missing; Captured has no Parameter
    /// and gives 9 in both.
    /// </summary>
    public static float EffectTime(this PassiveStatusType type) => ByType[type] switch
    {
        { Parameter: { } name } when IngameService.CurrentGameMode.IsRace() => MasterDatas.GetParam($"race_time_{name}", DefaultSeconds),
        { Parameter: { } name } => MasterDatas.GetParam($"item_time_{name}", DefaultSeconds),
        var traits => traits.Seconds,
    };

    public static string ObtainIcon(this PassiveStatusType type) => ByType[type].Icon;

    public static TreasureType ToTreasureType(this PassiveStatusType type) => ByType[type].Treasure;

    /// <summary>A gas mask keeps its full time until its wearer first stands in the mist.</summary>
    public static bool IsDelayCallStatus(this PassiveStatusType type) => type == PassiveStatusType.ToleranceToBarrier;

    /// <summary>The pet skill that prolongs it.</summary>
    public static SkillType ToSkillType(this PassiveStatusType status) =>
        status == PassiveStatusType.SpeedUp ? SkillType.skate_time : SkillType.none;

    private sealed record Traits(TreasureType Treasure, string Icon, string? Parameter = null, float Seconds = DefaultSeconds);
}
