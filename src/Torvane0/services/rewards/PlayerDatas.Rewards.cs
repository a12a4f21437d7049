namespace Torvane0.Database;

// The reward switch: every reward of the game becomes player data here. It shows nothing, and its callers save.
partial class PlayerDatas
{
    public static bool ApplyReward(int rewardType, object rewardValue) => ApplyRewardWithParams([rewardType, rewardValue, 0, 0]);

    public static bool ApplyReward(int rewardType, int[] rewardValues) => ApplyRewardWithParams([rewardType, .. rewardValues]);

    public static bool ApplyReward(int rewardType, object[] rewardValues) => ApplyRewardWithParams([rewardType, .. rewardValues]);

    /// <summary>
    /// Applies a reward record: its type as an integer, its value, then a repeat count or a tower and its term.
    /// True only for skins, the ad-skip pass and the skin-exchange and scratch tickets.
    /// </summary>
    public static bool ApplyRewardWithParams(object[] rewardParams)
    {
        if (rewardParams is not [int kind, var value, .. var extras])
            return false;

        // A new day's missions are saved as they begin, which must not come between a reward and its receipt.
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();
        var type = (RewardType)kind;
        using var exception = IsSpentLater(type) ? MWUtil.Time.ExceptFromHold() : null;
        switch (type)
        {
            case RewardType.Skin or RewardType.SkinRandom:
                GrantSkin(value.ToInt(), RepeatCount(extras));
                return true;
            case RewardType.AttackAdSkipPass:
                GrantAdSkipPass(value.ToInt());
                return true;
            case RewardType.SkinExchangeTicket:
                GetOrAdd<PlayerGatherEntity>(value.ToInt()).ExchangeTicketGotAt = RunningNow;
                return true;
            case RewardType.ScratchTicket:
                return GrantScratchTickets(value);
            default:
                _ = ApplyProfileReward(type, value) || ApplyTowerReward(type, value, extras) || ApplyPassReward(type, value)
                    || ApplyEventReward(type, value) || ApplyAttackReward(type, value, extras);
                return false;
        }
    }

    /// <summary>Adds experience together with the reward of every level that it crosses. Nothing is saved or shown.</summary>
    public static void GainExp(int exp)
    {
        var (before, after) = (PlayerEntity.Exp, PlayerEntity.Exp += exp);
        foreach (var level in MasterDatas.GetLevelsBetween(before, after))
            ApplyReward((int)level.RewardType, level.RewardParam);
    }

    /// <summary>The row with a key, appended first when it is new. Nothing is saved.</summary>
    public static T GetOrAdd<T>(params ReadOnlySpan<int> ids) where T : CommonPlayerEntity, new()
    {
        var row = List<T>().Get(ids);
        AddIfEnable(row);
        return row;
    }

    private static long RunningNow => (long)MWUtil.Time.GetRunningNow();

    private static int RepeatCount(object[] extras) => extras is [int count, ..] ? Math.Max(count, 1) : 1;

    /// <summary>Tickets and such go to the term in which they can still be spent, whenever the match that won them began.</summary>
    private static bool IsSpentLater(RewardType type) => type is RewardType.TowerTicket or RewardType.TowerDailyTicket
        or RewardType.RaceGPTicket or RewardType.RunTicket or RewardType.RunCoin or RewardType.ScratchTicket or RewardType.AllOutWarTicket
        or RewardType.RunExTicketPremium or RewardType.RunExTicketGold or RewardType.RunExTicketSilver;

    private static bool ApplyProfileReward(RewardType type, object value)
    {
        switch (type)
        {
            case RewardType.Coin:
                ObjectToNumberUtil.AddInt(ref PlayerEntity.Coin, value);
                break;
            case RewardType.Ball:
                ObjectToNumberUtil.AddInt(ref PlayerEntity.BlueBall, value);
                break;
            case RewardType.Exp:
                GainExp(value.ToInt());
                break;
            case RewardType.Gem:
                ObjectToNumberUtil.AddInt(ref PlayerEntity.Gem, value);
                break;
            case RewardType.Piece:
                ObjectToNumberUtil.AddInt(ref PlayerEntity.Piece, value);
                break;
            case RewardType.EvolveBook:
                ObjectToNumberUtil.AddInt(ref PlayerEntity.EvolveBookCount, value);
                AnaLogType.GetEvolveBook.LogEvent();
                break;
            case RewardType.Word:
                GetOrAdd<PlayerEmotionWordEntity>(value.ToInt()).IsOpen = true;
                break;
            case RewardType.Virus:
                PlayerEntity.IsInfection = true;
                AddChallengeProgress(TaskChallenge.GetVirus, 1);
                break;
            case RewardType.Egg when !PetService.IsNestTaken:
                PlayerEntity.LastEggGotAt = RunningNow;
                break;
            // An egg that names no pet hatches by its odds, and so does one that finds the nest taken.
            case RewardType.Egg:
            case RewardType.GoldenEgg or RewardType.RainbowEgg when value.ToInt() == 0:
                PetService.ApplyPlayerPet(PetService.GetPetRandom(type.TypeEgg()));
                break;
            case RewardType.GoldenEgg or RewardType.RainbowEgg or RewardType.Pet:
                PetService.ApplyPlayerPet(MasterDatas.List<PetInfoEntity>().Get(value.ToInt()));
                break;
            default:
                return false;
        }

        return true;
    }

    private static bool ApplyTowerReward(RewardType type, object value, object[] extras)
    {
        switch (type)
        {
            case RewardType.TowerTicket:
                TowerService.AddTowerTicket(value.ToInt());
                break;
            case RewardType.TowerCleardFloor when extras is [int towerId, int termId, ..]:
                TowerService.ClearToFloor(termId, TowerService.GetTower(towerId), value.ToInt());
                break;
            case RewardType.TowerDailyTicket:
                TowerService.GetCurrentPlayerTowerDaily().AddTicket(value.ToInt());
                break;
            case RewardType.TowerDailyPiece:
                ObjectToNumberUtil.AddInt(ref TowerService.GetCurrentPlayerTowerDaily().Piece, value);
                break;
            case RewardType.ExpressTowerTicket:
                ApplyExpressTowerTicket();
                break;
            default:
                return false;
        }

        return true;
    }

    private static bool ApplyPassReward(RewardType type, object value)
    {
        switch (type)
        {
            case RewardType.BattlePass:
                GrantPremiumPass(BattlePassType.Normal, value.ToInt());
                break;
            case RewardType.PremiumAttackPass:
                GrantPremiumPass(BattlePassType.Attack, value.ToInt());
                BattlePassType.Attack.SavePass();
                break;
            case RewardType.WolfPass:
                WolfService.RestorePremiumPass(BattlePassType.Wolf.GetPassPriceId());
                break;
            case RewardType.WolfProgress:
                WolfService.AddPassProgresses(value.ToInt());
                break;
            default:
                return false;
        }

        return true;
    }

    private static void GrantSkin(int skinId, int count)
    {
        for (var i = 0; i < count; i++)
            SkinService.AddPlayerSkin(SkinService.CreateNewPlayerSkin(skinId));
    }

    /// <summary>The named pass if the player lacks it, otherwise that of the current term.</summary>
    private static void GrantPremiumPass(BattlePassType type, int passId)
    {
        if (!type.RestorePremiumPass(type.GetPassPriceId(), passId))
            BattlePassService.CreatePremiumPass(type, type.GetPassPriceId());
    }
}
