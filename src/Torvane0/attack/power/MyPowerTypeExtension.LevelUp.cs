/*
 * Sells stat levels for coins. LvUp validates first, then takes the price, raises the level in the
 * player's row, reports progress, and last notifies the observers of the row and the stat.
 * ValidateCanLvUp and CostOfNextLevels change nothing, so screens can call them freely.
 */
namespace Torvane0.Database.Service;

partial class MyPowerTypeExtension
{
    private const int MilestoneLv = 1000;

    /// <summary>
    /// LvUp indexes this without a check, so every stat that can be raised needs an entry.
    /// </summary>
    private static readonly Dictionary<MyPowerType, (TaskChallenge Task, AnaLogType? Milestone)> LevelReports = new()
    {
        [MyPowerType.Attack] = (TaskChallenge.AttackReachLvAttack, null),
        [MyPowerType.Hp] = (TaskChallenge.AttackReachLvStamina, null),
        [MyPowerType.CriticalAppear] = (TaskChallenge.AttackReachLvCriticalRate, AnaLogType.AttackReachLv_CriticalAppear),
        [MyPowerType.CriticalDamage] = (TaskChallenge.AttackReachLvCriticalDamage, null),
        [MyPowerType.AttackSpeed] = (TaskChallenge.AttackReachLvAttackSpeed, AnaLogType.AttackReachLv_AttackSpeed),
    };

    public static PowerErrorType ValidateCanLvUp(this MyPowerType type, BigInteger coin)
    {
        // Value repeats the last level past the end of the table, so at the top the next value is
        // no higher than the current one.
        if (type.Value(type.Lv() + 1) <= type.CurrentValue())
            return PowerErrorType.AlreadyMaxLv;

        var price = type.Cost();
        // A missing price is -1, which any purse could pay, so it is ruled out before the coins
        // are compared.
        return price < 0 ? PowerErrorType.NoCostMaster : price > coin ? PowerErrorType.NoCoin : PowerErrorType.NoError;
    }

    /// <summary>Buys the next level. The caller saves the attack row.</summary>
    public static PowerErrorType LvUp(this MyPowerType type)
    {
        if (Row is not { } row)
            return PowerErrorType.HasNotInited;
        if (type.ValidateCanLvUp(row.Coin) is not PowerErrorType.NoError and var error)
            return error;

        // Cost reads the current level, so the coins must be taken before the level goes up.
        row.Coin -= type.Cost();
        var level = LevelOf(row, type) = type.Lv() + 1;
        var (task, milestone) = LevelReports[type];
        PlayerDatas.AddChallengeProgress(task, level, isSet: true);
        if (level >= MilestoneLv)
            milestone?.LogEventOnce(MilestoneLv);

        // The row was changed in place and is still the same object, so its observers have to be
        // told explicitly.
        AttackDataService.I.PlayerAttack.ForceNotify();
        type.Published()?.Value = type.Value();
        if (type == MyPowerType.Attack)
            AttackPartyService.RefreshPartyInfo();
        return PowerErrorType.NoError;
    }

    /// <summary>What the next levels would cost together. One past the last cost row counts as much as that.</summary>
    public static BigInteger CostOfNextLevels(this MyPowerType type, int count)
    {
        // With prices up to level 11, three levels from 10 cost those of 10, 11 and 11. An empty
        // table gives a sum of 0.
        var lastPriced = MasterDatas.List<AttackPowerCostEntity>().LastOrDefault()?.id ?? 0;
        return Enumerable.Range(type.Lv(), count)
            .Aggregate(BigInteger.Zero, (sum, lv) => sum + BigInteger.Max(0, type.Cost(Math.Min(lv, lastPriced))));
    }
}
