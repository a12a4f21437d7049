/*
 * Publishes the player's attack row, the current dungeon row and the five stat values for the rest
 * of the game to observe. InitAsync waits for player and master data, registers ReloadRows for the
 * reload event, fires that event once, and then fills the stat dictionary. Later changes to the
 * rows reach observers when the same event is fired again. The static helpers read the published
 * rows through the singleton, so they see no player row before that first reload.
 */
namespace Torvane0.Database.Service;

/// <summary>The progress row of the dungeon being played, and the dungeon held before it.</summary>
public readonly record struct PlayerAttackDungeonData(PlayerAttackDungeonEntity? PlayerAttackDungeonEntity, int LastDungeonId);

/// <summary>The attack mode's player rows and stat values, as observable values.</summary>
public sealed partial class AttackDataService : MWSingletonMonoBehaviour<AttackDataService>
{
    public static readonly MyPowerType[] PowerTypes =
        [MyPowerType.Attack, MyPowerType.Hp, MyPowerType.CriticalAppear, MyPowerType.CriticalDamage, MyPowerType.AttackSpeed];

    public ReactiveProperty<PlayerAttackEntity?> PlayerAttack { get; } = new();
    public ReactiveProperty<PlayerAttackDungeonData> PlayerAttackDungeonData { get; } = new();

    /// <summary>Empty until the game's data is ready.</summary>
    public Dictionary<MyPowerType, ReactiveProperty<BigInteger>> AttackPowerDictionary { get; } = [];

    /// <summary>
    /// MaxBy keeps the first of equal levels, so a tie goes to the stat that stands earlier in
    /// PowerTypes.
    /// </summary>
    public static MyPowerType GetMaxLvPowerType() => PowerTypes.MaxBy(type => type.Lv());

    public static bool CanLvUpAny(BigInteger coin) => PowerTypes.Any(type => type.ValidateCanLvUp(coin) == PowerErrorType.NoError);

    /// <summary>In hundredths of a percent.</summary>
    public static BigInteger GetWinBonus()
    {
        var count = I.PlayerAttack.Value?.DravikCount ?? 0;
        if (count < 1)
            return 0;

        // With a rate of 50 and a count of 3, 150 is earned; a maximum of 100 cuts it to 100,
        // which is 1%. If the maximum is missing from the master data it is 0, and so is the
        // bonus.
        var earned = (BigInteger)MasterDatas.GetParam("attack_win_bonus_add_rate", 0) * count;
        var max = (BigInteger)MasterDatas.GetParam("attack_win_bonus_max_rate", 0);
        if (earned >= max)
            AnaLogType.AttackReachLv_WinBonus.LogEventOnce("1");
        return BigInteger.Max(0, BigInteger.Min(earned, max));
    }

    /// <summary>Gives a video-priced gacha its draws back on a new game day.</summary>
    public static void ResetAttackVideoGachaDrawCountIfEnable(GachaPriceEntity gachaPrice, int gachaTermId)
    {
        // A time of 0 means that no video was shown yet, which counts as a new day.
        var lastShownAt = I.PlayerAttack.Value?.LastGachaVideoShownAt ?? 0;
        if (gachaPrice.ConsumeType() != GachaConsumeType.AttackVideo || (lastShownAt > 0 && MWUtil.Time.IsToday15H(lastShownAt)))
            return;

        var draws = PlayerDatas.List<PlayerLimitedGachaCountEntity>()
            .Find(row => row.GachaPriceId == gachaPrice.id && row.GachaTermId == gachaTermId);
        // With no draws recorded there is nothing to give back, so no save is started.
        if (draws is not { ExecutedCount: > 0 })
            return;

        draws.ExecutedCount = 0;
        PlayerDatas.SaveAsync<PlayerLimitedGachaCountEntity>().Forget();
    }

    internal static Task WaitForDataAsync(CancellationToken cancellation) =>
        IsDataReady() ? Task.CompletedTask : Wait.Until(IsDataReady, cancellation);

    // At creation rather than at start, so that whoever first asks for a stat gets the player's own value.
    protected override void OnCreate()
    {
        base.OnCreate();
        // Only the instance that serves as the singleton starts up, so a duplicate does not
        // register a second reload handler.
        if (I == this)
            InitAsync().Forget();
    }

    private static bool IsDataReady() => PlayerDatas.HasInit && MasterDatas.IsInited;

    private async Task InitAsync()
    {
        await WaitForDataAsync(Lifetime);
        GlobalEventDispatcher.Register(DispatchEventType.ReloadPlayerAttackDatas, _ => ReloadRows());
        // The rows must be loaded before the dictionary is filled, because Value takes the level
        // from PlayerAttack and would use level 1 without a row.
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
        foreach (var type in PowerTypes)
            AttackPowerDictionary[type] = new ReactiveProperty<BigInteger>(type.Value());
    }

    private void ReloadRows()
    {
        PlayerAttack.OnNext(PlayerDatas.GetOne<PlayerAttackEntity>());

        // A current dungeon id below the main one, such as an unset 0, falls back to the main
        // dungeon.
        var dungeonId = Math.Max(AttackDungeonEntity.MainId, AttackFlagService.I.Data.Value.CurrentDungeonId);
        var dungeon = PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(dungeonId);
        // The argument is evaluated before OnNext stores it, so Dungeon is still the previous row
        // here. On the first load there is none and the main id is used; reloading the same
        // dungeon gives its own id.
        PlayerAttackDungeonData.OnNext(new(dungeon, Dungeon?.DungeonId ?? AttackDungeonEntity.MainId));
        // Hp is the only stat published again on a reload. On the first one the dictionary is
        // still empty, so this publishes nothing.
        MyPowerType.Hp.RefreshValue();
    }
}
