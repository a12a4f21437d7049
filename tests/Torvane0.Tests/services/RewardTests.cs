/*
 * Checks that rewards reach the player's data and survive a reload, and that counts, malformed
 * records, overlapping passes and presents are handled as expected. Arrived maps a reward type to
 * the condition that proves its arrival, and the main theory runs over the types not listed in
 * Inert. OpenEveryFeature supplies the master rows that rewards need, and Row, IsNow, HasPet and
 * HasRunPass read the result back. State is saved and reloaded before such a condition is trusted.
 */
namespace Torvane0.Tests;

public sealed class RewardTests : GameTest
{
    /// <summary>
    /// The row id shared by the terms, events and other periods that OpenEveryFeature adds.
    /// </summary>
    private const int Id = 500;
    /// <summary>
    /// Serves both as an amount and as the id of the skin, pet or pass given, so one parameter list
    /// fits the different types.
    /// </summary>
    private const int Value = 7;

    /// <summary>Rewards that leave nothing in the player's data.</summary>
    private static readonly RewardType[] Inert =
    [
        RewardType.None, RewardType.GoldAura, RewardType.SilverAura, RewardType.BronzeAura, RewardType.RealPresent, RewardType.Hazure,
        RewardType.End, RewardType.LotteryTicket,
    ];

    /// <summary>For each other reward, whether one of <see cref="Value"/> has arrived.</summary>
    private static readonly Dictionary<RewardType, Func<bool>> Arrived = new()
    {
        [RewardType.Coin] = () => Player.Coin == Value,
        [RewardType.Skin] = () => !SkinService.IsNewSkin(Value),
        [RewardType.SkinRandom] = () => !SkinService.IsNewSkin(Value),
        [RewardType.Ball] = () => Player.BlueBall == Value,
        [RewardType.Word] = () => Row<PlayerEmotionWordEntity>(Value).IsOpen,
        [RewardType.Virus] = () => Player.IsInfection,
        [RewardType.TowerTicket] = () => Row<PlayerTowerTermEntity>(Id).Ticket == Value,
        [RewardType.Exp] = () => Player.Exp == Value,
        [RewardType.TowerCleardFloor] = () => TowerService.GetCleardTowerFloor(Id, TowerService.GetTower(1)) == Value,
        [RewardType.BlueFlag] = () => Row<PlayerEventEntity>(Id) is { BlueFlagCount: Value, FlagProgress: Value },
        [RewardType.BattlePass] = () => BattlePassService.HasPremiumPass(Value),
        [RewardType.Egg] = () => IsNow(Player.LastEggGotAt),
        [RewardType.GoldenEgg] = HasPet,
        [RewardType.RainbowEgg] = HasPet,
        [RewardType.Pet] = HasPet,
        [RewardType.Gem] = () => Player.Gem == Value,
        [RewardType.EvolveBook] = () => Player.EvolveBookCount == Value,
        [RewardType.Piece] = () => Player.Piece == Value,
        [RewardType.TowerDailyTicket] = () => TowerService.GetCurrentPlayerTowerDaily().GetTicket() == Value,
        [RewardType.TowerDailyPiece] = () => TowerService.GetCurrentPlayerTowerDaily().Piece == Value,
        [RewardType.RaceGPTicket] = () => RaceGPService.CurrentTicket == Value,
        [RewardType.WolfPass] = () => BattlePassType.Wolf.HasPremiumPass(),
        [RewardType.WolfProgress] = () => BattlePassType.Wolf.GetPlayerDetailData(1)!.Progress == Value,
        [RewardType.ExpressTowerTicket] = () =>
            PlayerDatas.List<PlayerExpressTowerTicketHistoryEntity>().Exists(row => IsNow(row.PurchasedAt)),
        [RewardType.GatherToken] = () => Row<PlayerGatherEntity>(Id).Progress == Value,
        [RewardType.RunTicket] = () => Row<PlayerRunEntity>(Id).Ticket == Value,
        [RewardType.RunCoin] = () => Row<PlayerRunEntity>(Id).Coin == Value,
        [RewardType.RunExTicketPremium] = () => HasRunPass(gold: false, silver: false),
        [RewardType.RunExTicketGold] = () => HasRunPass(gold: true, silver: false),
        [RewardType.RunExTicketSilver] = () => HasRunPass(gold: false, silver: true),
        [RewardType.AttackSkin] = () => Row<PlayerAttackBlueEntity>(Value) is { Level: 1, Exp: 0 },
        [RewardType.AttackCoin] = () => Row<PlayerAttackEntity>(1).Coin == Value,
        [RewardType.AttackGem] = () => Row<PlayerAttackEntity>(1).Gem == Value,
        [RewardType.AttackTimeBonus_Coin] = () => IsNow(Row<PlayerAttackVideoRewardEntity>(37).LastAppliedAt),
        [RewardType.AttackTimeBonus_Attack] = () => IsNow(Row<PlayerAttackVideoRewardEntity>(38).LastAppliedAt),
        [RewardType.AttackTimeBonus_Stamina] = () => IsNow(Row<PlayerAttackVideoRewardEntity>(39).LastAppliedAt),
        [RewardType.AttackTimeBonus_Speed] = () => IsNow(Row<PlayerAttackVideoRewardEntity>(40).LastAppliedAt),
        [RewardType.PremiumAttackPass] = () =>
            PlayerDatas.List<PlayerAttackPassEntity>() is [{ PassId: Value }] && !BattlePassService.HasPremiumPass(Value),
        [RewardType.ResetRankingRewardGetFlag] = () => !Row<PlayerEventEntity>(Value).HasRewarded,
        [RewardType.AllOutWarTicket] = () => Row<PlayerAttackDungeonEntity>(Id).TicketCount == Value,
        [RewardType.AttackAdSkipPass] = () => IsNow(Row<PlayerAttackEntity>(1).AdSkipLimitAt - Value),
        [RewardType.SkinExchangeTicket] = () => IsNow(Row<PlayerGatherEntity>(Value).ExchangeTicketGotAt),
        [RewardType.ScratchTicket] = () => Row<PlayerScratchEntity>(Id).TicketCount == Value,
    };

    /// <summary>
    /// Built from the enum itself, so a new reward type is tested at once. Unless it is added to
    /// Arrived or Inert, the lookup in the test throws.
    /// </summary>
    public static TheoryData<RewardType> LastingRewards => [.. Enum.GetValues<RewardType>().Except(Inert)];

    [Theory]
    [MemberData(nameof(LastingRewards))]
    public void ARewardIsStillThereAfterAReload(RewardType type)
    {
        OpenEveryFeature();
        (Player.Coin, Player.LastEggGotAt) = (0, 0);
        // Gives ResetRankingRewardGetFlag something to clear; with the flag unset its condition
        // would hold from the start.
        PlayerDatas.GetOrAdd<PlayerEventEntity>(Value).HasRewarded = true;
        SaveAndReload();
        // The condition must fail before the reward is given, or its success afterwards would
        // prove nothing.
        Assert.False(Arrived[type]());

        // The order is amount or target, then a 1, then the period: for TowerCleardFloor this
        // reads floor 7 of tower 1 in term 500.
        PlayerDatas.ApplyReward((int)type, new[] { Value, 1, Id });
        RewardService.SaveData();
        // Reads the stored data back, so a reward that changed only the memory would be lost here.
        Reload();

        Assert.True(Arrived[type]());
    }

    [Fact]
    public void CountsRepeatAndMalformedRecordsDoNothing()
    {
        OpenEveryFeature();
        // Has to listen before the rewards are applied, because the lottery tickets are seen only
        // as events.
        var tickets = Listen(DispatchEventType.PublishLotteryTicket);
        var coins = Player.Coin;

        Assert.True(PlayerDatas.ApplyRewardWithParams([(int)RewardType.Skin, Value, 3]));
        // Three copies and the one on the next line make four. The first creates the row with Exp
        // 0, and the other three add 1 Exp each, which gives the 3 expected below.
        PlayerDatas.ApplyRewardWithParams([(int)RewardType.AttackSkin, Value, 3]);
        PlayerDatas.ApplyReward((int)RewardType.AttackSkin, Value);
        PlayerDatas.ApplyReward((int)RewardType.LotteryTicket, 3);
        // A negative count publishes nothing, so the tickets stay at 3.
        PlayerDatas.ApplyReward((int)RewardType.LotteryTicket, -1);
        // Names no real pass; 0 leads to the pass of the current term.
        PlayerDatas.ApplyReward((int)RewardType.BattlePass, 0);
        // Holds the enum value where the calls above pass an int, and the record after it lacks an
        // amount. Both must be ignored without an exception, leaving the coins unchanged.
        PlayerDatas.ApplyRewardWithParams([RewardType.Coin, Value]);
        PlayerDatas.ApplyRewardWithParams([(int)RewardType.Coin]);

        Assert.Equal((3, 3, 3), (Row<PlayerSkinEntity>(Value).Count, Row<PlayerAttackBlueEntity>(Value).Exp, tickets.Count));
        Assert.True(BattlePassService.HasPremiumPass());
        Assert.Equal(coins, Player.Coin);
    }

    /// <summary>
    /// Two passes of 1800 seconds end 3600 after the first purchase, although the second is bought
    /// at 100. The checks fall at 3590 and 3610. If the second pass ran from its own purchase, it
    /// would be over at 1900.
    /// </summary>
    [Theory]
    [InlineData(RewardType.AttackAdSkipPass)]
    [InlineData(RewardType.RunExTicketGold)]
    [InlineData(RewardType.ExpressTowerTicket)]
    public void ASecondPassRunsOnWhereTheFirstEnds(RewardType type)
    {
        const int Seconds = 1800;
        OpenEveryFeature();
        PlayerDatas.ApplyReward((int)type, Seconds);
        Now += TimeSpan.FromSeconds(100);
        PlayerDatas.ApplyReward((int)type, Seconds);

        Now += TimeSpan.FromSeconds(2 * Seconds - 110);
        Assert.True(IsRunning());
        Now += TimeSpan.FromSeconds(20);
        Assert.False(IsRunning());

        // Asks each feature in its own way whether the pass holds; the last branch serves
        // ExpressTowerTicket.
        bool IsRunning() => type switch
        {
            RewardType.AttackAdSkipPass => PlayerDatas.GetOne<PlayerAttackEntity>().AdSkipLimitAt > MWUtil.Time.GetNow(),
            RewardType.RunExTicketGold => Row<PlayerRunEntity>(Id).HasExPass(),
            _ => TowerService.HasExpressTicket(),
        };
    }

    [Fact]
    public void PresentsComeOneAtATimeAndOnlyToTheirRecipients()
    {
        static CompensationEntity Present(int id, string playerId = "") =>
            new() { CompensationId = id, PlayerId = playerId, StartDate = InDays(-1), EndDate = InDays(1) };
        // Row 0 has no dates and is not open, and row 1 belongs to another player. Present 3
        // appears twice, and present 4 is addressed to this player.
        List<CompensationEntity> rows =
            [new() { CompensationId = 1 }, Present(2, "another"), Present(3), Present(4, Player.OldPlayerId), Present(3)];

        // Both rows of present 3 come together, while present 4 has to wait although it is open
        // too. Once 3 is marked received, 4 takes its turn.
        Assert.Equal([rows[2], rows[4]], CompensationService.GetEnables(rows));
        PlayerDatas.GetOrAdd<PlayerCompensationEntity>(3).IsReceived = true;
        Assert.Equal([rows[3]], CompensationService.GetEnables(rows));
    }

    /// <summary>
    /// Must run before the rewards are applied, since they look up the rows added here. Periods get
    /// Id, while the skin and the pet get Value, because a reward names them by its first
    /// parameter.
    /// </summary>
    private static void OpenEveryFeature()
    {
        AddMaster(new SkinEntity { id = Value });
        AddMaster(new PetInfoEntity { id = Value });
        AddMaster(new TowerTermEntity { id = Id });
        // Makes floor 7 exist in tower 1, so that it can be recorded as cleared.
        AddMaster(new TowerDetailEntity { TowerId = 1, Floor = Value });
        AddMaster(new EventEntity { id = Id, StartDate = InDays(-1), EndDate = InDays(1), CollectEndDate = InDays(1) });
        AddMaster(new BattlePassTermEntity { id = Id });
        AddMaster(new WolfPassEntity { id = Id, lv_table_id = 1 });
        // Asks for 100 Exp, well above Value, so the 7 points of WolfProgress stay visible on
        // level 1.
        AddMaster(new WolfPassLvEntity { table_id = 1, exp = 100 });
        AddMaster(new GatherEntity { id = Id });
        AddMaster(new RunEntity { id = Id });
        AddMaster(new ScratchTermEntity { id = Id });
        AddMaster(new AttackDungeonEntity { id = Id, dungeon_type_int = 6 });
    }

    /// <summary>
    /// Looks the row up anew on each call, so a check made after a reload reads the reloaded list.
    /// </summary>
    private static T Row<T>(int id) where T : CommonPlayerEntity, new() => PlayerDatas.List<T>().Get(id);

    /// <summary>
    /// Allows for the moment that passes between reward and check. The margin stays below Value, so
    /// an expiry that ignored the 7 seconds would not pass.
    /// </summary>
    private static bool IsNow(long seconds) => Math.Abs(MWUtil.Time.GetNow() - seconds) < 2;

    /// <summary>
    /// Expects exactly one unlocked pet. The eggs can be checked this way too, because
    /// OpenEveryFeature adds no pet but this one.
    /// </summary>
    private static bool HasPet() => PetService.GetUnlockedList() is [{ id: Value }];

    /// <summary>
    /// Takes Value off the expiry to get back to the time of purchase. The gold and silver stamps
    /// must match in both directions, so a pass booked as the wrong kind fails; for the premium one
    /// neither may be set.
    /// </summary>
    private static bool HasRunPass(bool gold, bool silver) => Row<PlayerRunEntity>(Id) is var run
        && IsNow(run.ExPassExpireAt - Value) && IsNow(run.ExPassGoldPurchasedAt) == gold && IsNow(run.ExPassSilverPurchasedAt) == silver;
}
