/*
 * Holds one table row per status kind, from which the lookups for duration, icon and item read
 * their answers. PassiveStatusModel calls EffectTime for every kind as it is built, so a kind
 * without a row would throw there, before any status starts. Two rules stand outside the table as
 * plain comparisons: which kind waits before counting down, and which pet skill prolongs one.
 */
namespace Torvane0.Common.Enum;

/// <summary>What grants each status, how long it lasts and what it looks like.</summary>
public static class PassiveStatusTypeExtension
{
    private const float DefaultSeconds = 60;
    /// <summary>
    /// About 27 hours; it counts down like any other time and merely outlasts play.
    /// </summary>
    private const float WholeMatch = 99999;

    private static readonly Dictionary<PassiveStatusType, Traits> ByType = new()
    {
        [PassiveStatusType.None] = new(TreasureType.None, ""),
        [PassiveStatusType.ToleranceToBarrier] = new(TreasureType.GasMask, "UserIconGasMask", ("item_time_gasmask", "race_time_gasmask")),
        [PassiveStatusType.SpeedUp] = new(TreasureType.RollerSkate, "UserIconSpeedUp", ("item_time_speedup", "race_time_speedup")),
        [PassiveStatusType.Confusion] = new(TreasureType.ConfusionGas, "UserIconConfusion", ("item_time_confusion", "race_time_confusion")),
        [PassiveStatusType.SpeedDown] = new(TreasureType.SpeedDownGas, "UserIconSpeedDown", ("item_time_speeddown", "race_time_speeddown")),
        [PassiveStatusType.SkinOwner] = new(TreasureType.Skin, "UserIconSkinOwner", Seconds: WholeMatch),
        [PassiveStatusType.RaceFlagOwner] = new(TreasureType.RaceGoalKey, "IconFlag", Seconds: WholeMatch),
        [PassiveStatusType.Captured] = new(TreasureType.None, "Captured", Seconds: 9),
    };

    /// <summary>
    /// A row with keys takes its time from the master data, by the second key in a race and the
    /// first elsewhere; a row without them uses its own Seconds, such as 9 for Captured. The mode
    /// is read at the call, so a stored duration keeps the old mode's value until it is computed
    /// again.
    /// </summary>
    public static float EffectTime(this PassiveStatusType type) => ByType[type] switch
    {
        { TimeKeys: var (normal, race) } => MasterDatas.GetParam(IngameService.CurrentGameMode.IsRace() ? race : normal, DefaultSeconds),
        var traits => traits.Seconds,
    };

    public static string ObtainIcon(this PassiveStatusType type) => ByType[type].Icon;

    /// <summary>
    /// Kinds that no item grants give TreasureType.None, which callers must allow for.
    /// </summary>
    public static TreasureType ToTreasureType(this PassiveStatusType type) => ByType[type].Treasure;

    /// <summary>A gas mask keeps its full time until its wearer first stands in the mist.</summary>
    public static bool IsDelayCallStatus(this PassiveStatusType type) => type == PassiveStatusType.ToleranceToBarrier;

    /// <summary>The pet skill that prolongs it.</summary>
    public static SkillType ToSkillType(this PassiveStatusType status) =>
        status == PassiveStatusType.SpeedUp ? SkillType.skate_time : SkillType.none;

    /// <summary>
    /// Seconds is ignored when TimeKeys is set, and is 60 for a row that names neither.
    /// </summary>
    private sealed record Traits(TreasureType Treasure, string Icon, (string, string)? TimeKeys = null, float Seconds = DefaultSeconds);
}
