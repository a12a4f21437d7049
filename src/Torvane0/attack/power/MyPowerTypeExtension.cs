/*
 * Reads a stat's level from the player's row and looks up its value and price in the master
 * tables, where a level is the row id. Value and Cost compute from the tables, while CurrentValue
 * returns what was last published in AttackDataService's dictionary. Whoever changes a level
 * therefore has to publish the new value too, as LvUp does.
 */
namespace Torvane0.Database.Service;

/// <summary>The level, value and price of each of the player's five stats. A level below 1 means the current one.</summary>
public static partial class MyPowerTypeExtension
{
    /// <summary>One attack a second, in thousandths.</summary>
    private const int BaseAttackSpeed = 1000;

    private static PlayerAttackEntity? Row => AttackDataService.I.PlayerAttack.Value;
    private static List<AttackPowerEntity> Levels => MasterDatas.List<AttackPowerEntity>();

    /// <summary>
    /// Gives 1 when no row is loaded, when the stored level is lower, and for End or beyond, which
    /// LevelOf would otherwise answer with the attack level.
    /// </summary>
    public static int Lv(this MyPowerType type) => Row is { } row && type < MyPowerType.End ? Math.Max(1, LevelOf(row, type)) : 1;

    /// <summary>The last level's value repeats past the end of the table.</summary>
    public static BigInteger Value(this MyPowerType type, int lv = 0) =>
        ValueIn(Levels.FindById(type.OrCurrent(lv)) ?? Levels.LastOrDefault(), type);

    /// <summary>Publishes the value of a level, which is 0 past the end of the table.</summary>
    public static BigInteger RefreshValue(this MyPowerType type, int lv = 0)
    {
        // A level given here is published as if it were the player's own, and stays so until the
        // next publication.
        var value = ValueIn(Levels.FindById(type.OrCurrent(lv)), type);
        type.Published()?.OnNext(value);
        return value;
    }

    /// <summary>
    /// Until the dictionary is filled, this is the value of the table's last row. ValidateCanLvUp
    /// then answers AlreadyMaxLv, provided that values do not fall with the level.
    /// </summary>
    public static BigInteger CurrentValue(this MyPowerType type) => type.Published()?.Value ?? ValueIn(Levels.LastOrDefault(), type);

    /// <summary>The price of leaving a level; -1 when it has none.</summary>
    public static BigInteger Cost(this MyPowerType type, int lv = 0) =>
        MasterDatas.List<AttackPowerCostEntity>().FindById(type.OrCurrent(lv)) is not { } cost ? -1 : type switch
        {
            MyPowerType.Attack => cost.attack_value.ToBigInteger(),
            MyPowerType.Hp => cost.hp.ToBigInteger(),
            MyPowerType.CriticalAppear => cost.critical_rate.ToBigInteger(),
            MyPowerType.CriticalDamage => cost.critical_value.ToBigInteger(),
            MyPowerType.AttackSpeed => cost.attack_speed.ToBigInteger(),
            _ => 1,
        };

    public static string ValueText(this MyPowerType type)
    {
        // The critical rate is kept in tenths of a percent, so 125 reads "12.5 %". An attack speed
        // of 1250 reads "1.250 /s", and one below the base is shown as the base.
        var value = type.CurrentValue();
        return type switch
        {
            MyPowerType.CriticalAppear => $"{value / 10}.{value % 10} %",
            MyPowerType.CriticalDamage => $"{value.ToReadableString()} %",
            MyPowerType.AttackSpeed => $"{(decimal)BigInteger.Max(value, BaseAttackSpeed) / BaseAttackSpeed:0.000} /s",
            _ => value.ToReadableString(),
        };
    }

    private static int OrCurrent(this MyPowerType type, int lv) => lv < 1 ? type.Lv() : lv;

    private static ReactiveProperty<BigInteger>? Published(this MyPowerType type) =>
        AttackDataService.I.AttackPowerDictionary.GetValueOrDefault(type);

    /// <summary>
    /// The table holds only the attack speed added to the base, so a row with 250 gives 1250.
    /// Without a row the result is 0 for attack speed too, with no base added.
    /// </summary>
    private static BigInteger ValueIn(AttackPowerEntity? level, MyPowerType type) => level == null ? 0 : type switch
    {
        MyPowerType.Attack => level.attack_value.ToBigInteger(),
        MyPowerType.Hp => level.hp.ToBigInteger(),
        MyPowerType.CriticalAppear => level.critical_rate,
        MyPowerType.CriticalDamage => level.critical_value.ToBigInteger(),
        MyPowerType.AttackSpeed => BaseAttackSpeed + level.attack_speed,
        _ => 1,
    };

    /// <summary>
    /// Returns a reference to the row's own field, so LvUp can assign through it and Lv can read it
    /// with the same mapping. Attack is served by the default case.
    /// </summary>
    private static ref int LevelOf(PlayerAttackEntity row, MyPowerType type)
    {
        switch (type)
        {
            case MyPowerType.Hp: return ref row.HpLv;
            case MyPowerType.CriticalAppear: return ref row.CriticalAppearLv;
            case MyPowerType.CriticalDamage: return ref row.CriticalDamageLv;
            case MyPowerType.AttackSpeed: return ref row.AttackSpeedLv;
            default: return ref row.AttackLv;
        }
    }
}
