/*
 * Decides whether the special chance can be offered, what it pays and how taking it is recorded.
 * GetSpecialChanceState derives the state from the player's level, dungeon, count and two
 * timestamps; ShowAsyncIfCan shows the popup and pays.
 */
namespace Torvane0.Outgame.Popup;

public enum AttackSpecialChanceState
{
    ReadyToShow,
    CountDown,
    Interval,
    RemainCountZero,
    LessLv,
    InDungeon,
}

partial class PopupAttackAdSpecialChance
{
    /// <summary>How long an offer stands, and the pause after one was taken.</summary>
    public const int WindowSeconds = 600;

    private const int MostPerDay = 4;
    private const int LevelsPaid = 10;

    private static PlayerAttackEntity? Attack => AttackDataService.I.PlayerAttack.Value;

    /// <summary>
    /// The first matching state wins, so level and dungeon rule out an offer before its times are
    /// looked at.
    /// </summary>
    public static AttackSpecialChanceState GetSpecialChanceState()
    {
        if (Attack is not { } attack || attack.AttackLv < (int)MasterDatas.GetParam("attack_special_chance_start_attack_lv", 20))
            return AttackSpecialChanceState.LessLv;
        if (AttackDataService.I.PlayerAttackDungeonData.Value.PlayerAttackDungeonEntity is not { DungeonId: <= AttackDungeonEntity.MainId })
            return AttackSpecialChanceState.InDungeon;

        // Asking for the state also resets the count, once the last taken offer no longer falls on
        // the current day.
        if (!MWUtil.Time.IsToday15H(attack.LastSpecialChanceGotAt))
            attack.TodaySpecialChanceShownCount = 0;
        // A count of 4 still passes and 5 stops. An open window outranks the pause after a taken
        // offer.
        return attack.TodaySpecialChanceShownCount > MostPerDay ? AttackSpecialChanceState.RemainCountZero
            : IsRecent(attack.LastSpecialChanceShownAt) ? AttackSpecialChanceState.CountDown
            : IsRecent(attack.LastSpecialChanceGotAt) ? AttackSpecialChanceState.Interval
            : AttackSpecialChanceState.ReadyToShow;
    }

    /// <summary>
    /// The coins cover the next 10 levels of the power with the highest level.
    /// </summary>
    public static BigInteger CalcCoinValue() => AttackDataService.GetMaxLvPowerType().CostOfNextLevels(LevelsPaid);

    public static async Task ShowAsyncIfCan(CancellationToken cancellationToken)
    {
        if (Attack is not { TodaySpecialChanceShownCount: <= MostPerDay } attack)
            return;

        var coin = CalcCoinValue();
        // Declining changes no timestamp here, so an open window goes on counting down.
        if (!await ShowAsync(coin, cancellationToken))
            return;

        // The offer is used up as the coins are paid, so that one save holds both.
        GlobalEventDispatcher.Invoke(DispatchEventType.ApplyRewardsAndShowResultIfEnable, RewardType.AttackCoin, coin, null, null, () =>
        {
            (attack.LastSpecialChanceShownAt, attack.LastSpecialChanceGotAt) = (0, (long)MWUtil.Time.GetNow());
            // The row was changed in place, so subscribers must be told. The zeroed shown time
            // ends CountDown, and the new got time starts the 600-second Interval.
            AttackDataService.I.PlayerAttack.ForceNotify();
        });
    }

    /// <summary>
    /// Zero means that no such time is recorded.
    /// </summary>
    private static bool IsRecent(long seconds) => seconds > 0 && MWUtil.Time.GetRemainTime(WindowSeconds, seconds) > 0;
}
