/*
 * Turns attack-mode rewards into changes on the player's rows. ApplyRewardWithParams tries
 * ApplyAttackReward after the other groups have declined the type, and calls GrantAdSkipPass
 * directly. Gems, monsters and the ad-skip pass are also announced through GlobalEventDispatcher.
 * Nothing is saved here.
 */
namespace Torvane0.Database;

// Rewards of the attack mode.
partial class PlayerDatas
{
    private static bool ApplyAttackReward(RewardType type, object value, object[] extras)
    {
        switch (type)
        {
            case RewardType.AttackSkin:
                GrantAttackMonster(value.ToInt(), RepeatCount(extras));
                break;
            case RewardType.AttackCoin:
                GrantAttackCoins(value);
                break;
            case RewardType.AttackGem:
                ObjectToNumberUtil.AddInt(ref GetOne<PlayerAttackEntity>().Gem, value);
                GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
                break;
            // The range goes by enum value, so a type placed between these two counts as a time
            // bonus. Its number is the row's key, and only the time of granting is stored, not the
            // value.
            case >= RewardType.AttackTimeBonus_Coin and <= RewardType.AttackTimeBonus_Speed:
                GetOrAdd<PlayerAttackVideoRewardEntity>((int)type).LastAppliedAt = RunningNow;
                break;
            case RewardType.AllOutWarTicket:
                GrantAllOutWarTickets(value.ToInt());
                break;
            default:
                return false;
        }

        return true;
    }

    /// <summary>The first copy is the monster; each further one is a point of experience.</summary>
    private static void GrantAttackMonster(int monsterId, int count)
    {
        var row = List<PlayerAttackBlueEntity>().Get(monsterId);
        var isNew = AddIfEnable(row);
        if (isNew)
            row.Level = 1;
        // A count of 3 gives a new monster 2 experience and an owned one 3. RepeatCount returns at
        // least 1, so this never subtracts.
        row.Exp += isNew ? count - 1 : count;
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadCurrentAttackBlueDTOList);
    }

    private static void GrantAttackCoins(object amount)
    {
        // AddBigInteger writes through its ref into the local, so the sum has to be assigned back
        // to the row.
        var attack = GetOne<PlayerAttackEntity>();
        var coins = attack.Coin;
        ObjectToNumberUtil.AddBigInteger(ref coins, amount);
        attack.Coin = coins;
    }

    private static void GrantAllOutWarTickets(int count)
    {
        var dungeon = MasterDatas.List<AttackDungeonEntity>().Find(row =>
            row.DungeonType() == AttackQuestListCellType.AttackQuestListCellType_LimitedAllOutWar && MasterDatas.IsUnlock(row));
        // Tickets go to the first unlocked dungeon of this type, and are dropped when there is
        // none.
        if (dungeon != null)
            GetOrAdd<PlayerAttackDungeonEntity>(dungeon.id).TicketCount += count;
    }

    /// <summary>A pass that comes while another runs lengthens it.</summary>
    private static void GrantAdSkipPass(int seconds)
    {
        var attack = GetOne<PlayerAttackEntity>();
        // An expired pass counts from now, not from its old end: at time 800, 60 more seconds turn
        // a limit of 500 into 860, and one of 1000 into 1060.
        var limit = attack.AdSkipLimitAt = Math.Max(attack.AdSkipLimitAt, RunningNow) + seconds;
        GlobalEventDispatcher.Invoke(DispatchEventType.ApplyAttackAdSkip, limit);
    }
}
