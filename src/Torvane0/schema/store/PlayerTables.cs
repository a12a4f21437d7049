/*
 * Lists the row classes that make up the player's save, each with a factory for its table object.
 * PlayerDatas.Init walks Entries in order and calls each factory, so every load starts with fresh,
 * empty table objects. The filters run on loaded rows and delete nothing themselves: a dropped row
 * leaves the database when the next save of its table writes the rows that remain. If none remain,
 * that save writes nothing, and the stored rows are filtered again at the next load.
 * SaveFileRepair asks Contains which tables to carry into a rebuilt file.
 */
namespace Torvane0.Database;

/// <summary>Every player table in load order, with the rows that each keeps.</summary>
public static class PlayerTables
{
    /// <summary>
    /// The comparison is strict, so a row exactly 50 days old is dropped and one of 49 days passes.
    /// A held row stays at any age.
    /// </summary>
    private const int GachaHistoryDays = 50;
    /// <summary>
    /// Both ends of the range are dropped: detail ids 900 and 2000 go, while 899 and 2001 are kept.
    /// </summary>
    private const int FirstRetiredMissionId = 900;
    private const int LastRetiredMissionId = 2000;
    /// <summary>
    /// The last id that is dropped: 1156 goes and 1157 stays. The news and tower limits below work
    /// the same way, with 81 and 31 the first ids kept.
    /// </summary>
    private const int LastRetiredPassStepId = 1156;
    private const int LastRetiredNewsId = 80;
    private const int LastRetiredTowerTermId = 30;

    /// <summary>
    /// A row class must be listed here to be stored: without an entry, PlayerDatas.List returns a
    /// throw-away list and saving by type throws. List each class once, since registering the same
    /// type twice throws as well.
    /// </summary>
    internal static readonly (Type Type, Func<PlayerDAO> Create)[] Entries =
    [
        Table<PlayerHashEntity>(),
        Table<PlayerEntity>(startsWithRow: true),
        Table<PlayerDataMigrationEntity>(startsWithRow: true),
        Table<PlayerGachaHistoryEntity>(row =>
            row.IsHeld || (row.Time > MWUtil.Time.GetNow() - GachaHistoryDays * MWUtil.Time.OneDaySeconds && !IsLeftByPlay(row))),
        Table<PlayerFreeGachaEntity>(),
        Table<PlayerBlueEntity>(),
        Table<PlayerEmotionWordEntity>(),
        Table<PlayerCompensationEntity>(),
        Table<PlayerLoginBonusEntity>(),
        Table<PlayerChallengeDetailEntity>(row => row.ChallengeDetailId is < FirstRetiredMissionId or > LastRetiredMissionId),
        Table<PlayerBattlePassEntity>(),
        Table<PlayerWolfPassEntity>(),
        Table<PlayerBattlePassDataDetailEntity>(row => row.DataTableId > LastRetiredPassStepId),
        Table<PlayerWolfPassDetailEntity>(),
        Table<PlayerEventEntity>(),
        Table<PlayerSkinEntity>(),
        Table<PlayerLimitedGachaCountEntity>(),
        Table<PlayerAnalyticsEntity>(startsWithRow: true),
        Table<PlayerInfoNewsEntity>(row => row.NewsId > LastRetiredNewsId),
        Table<PlayerSpecialChanceEntity>(),
        Table<PlayerNameRewardEntity>(),
        Table<PlayerTowerTermEntity>(),
        Table<PlayerTowerDetailEntity>(row => row.TermId > LastRetiredTowerTermId),
        Table<PlayerRaceRewardEntity>(),
        Table<PlayerRaceEntity>(),
        Table<PlayerPetEntity>(),
        Table<PlayerSkinShopDetailEntity>(),
        Table<PlayerChallengeCompensationEntity>(),
        Table<PlayerGemShopEntity>(),
        Table<PlayerAppFederationRewardEntity>(),
        Table<PlayerGatiBattlePartyEntity>(startsWithRow: true),
        Table<PlayerExpressTowerTicketHistoryEntity>(),
        Table<PlayerConsecutiveWinsRewardEntity>(),
        Table<PlayerIp2DetailEntity>(),
        Table<PlayerGachaAppealEntity>(),
        Table<PlayerTowerDailyEntity>(),
        Table<PlayerTreasureSearchEntity>(),
        Table<PlayerSkinPackEntity>(),
        Table<PlayerSkinPackDetailEntity>(),
        Table<PlayerConsecutiveTapGachaEntity>(),
        Table<PlayerTreasureTowerEntity>(),
        Table<PlayerGachaStampEntity>(),
        Table<PlayerGatherEntity>(),
        Table<PlayerGatherRewardEntity>(),
        Table<PlayerGatherGachaDetailEntity>(),
        Table<PlayerNotEnoughTokenVideoEntity>(),
        Table<PlayerJyankenEntity>(),
        Table<PlayerJyankenRewardEntity>(),
        Table<PlayerRunEntity>(),
        Table<PlayerRunMapEntity>(),
        Table<PlayerRunShopDetailEntity>(),
        Table<PlayerInfiniteGachaEntity>(),
        Table<PlayerInfiniteGachaDetailEntity>(),
        Table<PlayerAttackEntity>(),
        Table<PlayerAttackBlueEntity>(),
        Table<PlayerAttackPartyEntity>(),
        Table<PlayerAttackMissionEntity>(),
        Table<PlayerAttackVideoRewardEntity>(),
        Table<PlayerAttackPassEntity>(),
        Table<PlayerAttackPassDetailEntity>(),
        Table<PlayerAttackDungeonEntity>(),
        Table<PlayerAttackHomeMessageEntity>(),
        Table<PlayerAttackAllOutWarDetailEntity>(),
        Table<PlayerLotteryTicketEntity>(),
        Table<PlayerPublishLimitConfigEntity>(),
        Table<PlayerParticipatedLotteryEventEntity>(),
        Table<PlayerWinningLotteryEntity>(),
        Table<PlayerPossessionLotteryEntity>(),
        Table<PlayerJumpEntity>(),
        Table<PlayerBingoEntity>(),
        Table<PlayerBingoLineEntity>(),
        Table<PlayerBingoStampEntity>(),
        Table<PlayerQuizTermEntity>(),
        Table<PlayerQuizFloorEntity>(),
        Table<PlayerHighLowGachaEntity>(),
        Table<PlayerMultiVideoGachaEntity>(),
        Table<PlayerScratchEntity>(),
        Table<PlayerScratchRewardEntity>(),
        Table<PlayerScratchHistoryEntity>(),
    ];

    /// <summary>
    /// Built at the first call of Contains and then kept, which is enough because nothing here
    /// changes Entries afterwards.
    /// </summary>
    private static HashSet<string>? _names;

    /// <summary>The row classes; <see cref="RowSchema.Of"/> gives the table and columns of each.</summary>
    public static IEnumerable<Type> All => Entries.Select(entry => entry.Type);

    /// <summary>Whether a name addresses a player table. SQL ignores case.</summary>
    public static bool Contains(string tableName) =>
        (_names ??= All.Select(RowSchema.TableNameOf).ToHashSet(StringComparer.OrdinalIgnoreCase)).Contains(tableName);

    /// <summary>An all-you-can-draw play once left its pulls behind, hidden, where they push other prizes out of the history.</summary>
    private static bool IsLeftByPlay(PlayerGachaHistoryEntity row) =>
        row is { IsHidden: true, ConsumeType: GachaConsumeType.NoCost or GachaConsumeType.InfiniteGachaVideo };

    /// <summary>
    /// Takes the key and the factory from the same T, which the cast in PlayerDatas.DaoOf relies
    /// on. No table object exists until the factory is called.
    /// </summary>
    private static (Type, Func<PlayerDAO>) Table<T>(Func<T, bool>? keep = null, bool startsWithRow = false) where T : CommonPlayerEntity =>
        (typeof(T), () => new PlayerDAO<T>(keep, startsWithRow));
}
