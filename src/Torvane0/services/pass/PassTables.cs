/*
 * Gives the pass code one untyped view of the player tables, which have different row types for
 * each pass. For picks the instance of a type, and the nested generic class forwards each call to
 * PlayerDatas with the concrete row types. Rows are looked up first, then changed and handed to
 * Add by the caller; premium records are saved by SavePremiums, while progress has no save here.
 */
namespace Torvane0.Database.Service;

/// <summary>The two player tables of one kind of pass: progress by level, and the terms whose premium track is owned.</summary>
internal abstract class PassTables
{
    private static readonly PassTables Normal = new Of<PlayerBattlePassDataDetailEntity, PlayerBattlePassEntity>();
    private static readonly PassTables Wolf = new Of<PlayerWolfPassDetailEntity, PlayerWolfPassEntity>();
    private static readonly PassTables Attack = new Of<PlayerAttackPassDetailEntity, PlayerAttackPassEntity>();

    public abstract IReadOnlyList<PlayerPassDataDetailEntity> Progresses { get; }

    public abstract IReadOnlyList<PlayerPassDataEntity> Premiums { get; }

    /// <summary>
    /// An undefined type gives null, which callers turn into an empty or false answer.
    /// </summary>
    public static PassTables? For(BattlePassType type) => type switch
    {
        BattlePassType.Normal => Normal,
        BattlePassType.Wolf => Wolf,
        BattlePassType.Attack => Attack,
        _ => null,
    };

    /// <summary>The row of a level, or a new one that is not appended.</summary>
    public abstract PlayerPassDataDetailEntity GetProgress(int termId, int levelId);

    public abstract void Add(PlayerPassDataDetailEntity progress);

    public abstract void Add(PlayerPassDataEntity premium);

    public abstract void AddPremium(int passId);

    public abstract void SavePremiums();

    private sealed class Of<TProgress, TPremium> : PassTables
        where TProgress : PlayerPassDataDetailEntity, new()
        where TPremium : PlayerPassDataEntity, new()
    {
        /// <summary>
        /// Decides how GetProgress searches. Rows derived from PlayerSeasonPassDetailEntity are
        /// told apart by term and level, the others by level id alone.
        /// </summary>
        private static readonly bool IsKeyedByTerm = typeof(TProgress).IsSubclassOf(typeof(PlayerSeasonPassDetailEntity));

        public override IReadOnlyList<PlayerPassDataDetailEntity> Progresses => PlayerDatas.List<TProgress>();

        public override IReadOnlyList<PlayerPassDataEntity> Premiums => PlayerDatas.List<TPremium>();

        /// <summary>
        /// Progress set on a new row is not in the table until Add is called with it.
        /// </summary>
        public override PlayerPassDataDetailEntity GetProgress(int termId, int levelId) => IsKeyedByTerm
            ? PlayerDatas.List<TProgress>().Find(row => row.DataTableId == termId && row.DetailId == levelId)
                ?? new TProgress { DataTableId = termId, DetailId = levelId }
            : PlayerDatas.List<TProgress>().Get(levelId);

        /// <summary>
        /// The cast throws if the row belongs to another kind of pass, so take rows from the same
        /// instance that they are added to.
        /// </summary>
        public override void Add(PlayerPassDataDetailEntity progress) => PlayerDatas.AddIfEnable((TProgress)progress);

        public override void Add(PlayerPassDataEntity premium) => PlayerDatas.AddIfEnable((TPremium)premium);

        public override void AddPremium(int passId) => PlayerDatas.GetOrAdd<TPremium>(passId);

        /// <summary>
        /// Writes the premium table only, and does not wait for the save to finish.
        /// </summary>
        public override void SavePremiums() => PlayerDatas.SaveAsync<TPremium>().Forget();
    }
}
