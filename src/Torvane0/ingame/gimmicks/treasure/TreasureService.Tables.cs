/*
 * Builds the weight tables from which box openings and furniture searches draw their treasure.
 * Initialize picks a builder by match kind: race, weekday map or everything else. The small
 * Get...Param methods turn a master weight into the one used, setting it to 0 while the treasure's
 * event or condition is off, or letting the pet add to it. Those conditions are read only while a
 * table is built, so a table keeps its weights until it is built again. The table for searches is
 * separate and has its own builder.
 */
namespace Torvane0.Ingame;

partial class TreasureService
{
    /// <summary>
    /// Swamps the other race weights rather than removing them: by default skates and the two gases
    /// total at most 9 against 100000.
    /// </summary>
    private const float RaceVirusWeight = 100000;

    // The order of the entries matters: a table whose weights are all 0 gives its first.
    public static Dictionary<TreasureType, float> ProbabilityDict { get; private set; } = [];
    /// <summary>
    /// After a race or weekday build this is the very same dictionary as ProbabilityDict, so a
    /// write through one shows in the other.
    /// </summary>
    public static Dictionary<TreasureType, float> ProbabilityDictPresentBox { get; private set; } = [];
    /// <summary>
    /// Null until InitializeCheckedObject has run; GetCheckTreasure takes null as its cue to build
    /// the table.
    /// </summary>
    public static Dictionary<TreasureType, float>? ProbabilityDictCheckedObject { get; private set; }

    private static bool IsWeekdayMatch => IngameService.CurOfflineMapType == OfflineMapType.Weekday;

    private static bool IsInTeamBattle =>
        EventGameService.GetEvent(EventGameService.EventIdInOneGame).IsTeamBattle && EventGameService.PlayerEventEntityInOneGame.TeamId > 0;

    /// <summary>Alone there is nobody to hit. The grand prix ranks times, which more skates in the boxes would improve.</summary>
    private static bool HasUseForGas =>
        PhotonNetworkExtension.CountOfPlayers > 1 || VorgelGameMode.RaceGP.IsNow() || DebugService.Race.IsAttackItemOnly;

    /// <summary>
    /// Race is tested first, so it wins over a weekday map. The weekday table starts at 0 opened
    /// boxes; higher counts need InitializeWithTreasureCount.
    /// </summary>
    public static void Initialize()
    {
        if (IngameService.CurrentGameMode.IsRace())
            InitializeOnRace();
        else if (IsWeekdayMatch)
            InitializeWithTreasureCount(0);
        else
            InitializeOnNormal();
    }

    /// <summary>
    /// Overrides one type and leaves the rest. The present value is written last, so where both
    /// properties share a dictionary it is the one that stays.
    /// </summary>
    public static void Initialize(TreasureType type, float normalValue, float presentValue) =>
        (ProbabilityDict[type], ProbabilityDictPresentBox[type]) = (normalValue, presentValue);

    public static void InitializeOnNormal()
    {
        var mode = VorgelGameMode.Gati.IsNow() ? "gati_" : "";
        // The ticket key is passed whole because the present box's ticket key does not start with
        // that table's common prefix.
        ProbabilityDict = BoxTable($"{mode}treasure_rate_", $"{mode}treasure_rate_tower_ticket", evolveBookDefault: 0);

        var present = BoxTable($"{mode}presentbox_rate_", $"{mode}present_rate_tower_ticket", evolveBookDefault: 20);
        // Replaces the two gas weights from BoxTable: these keys carry no mode prefix, and no pet
        // bonus is added.
        present[TreasureType.SpeedDownGas] = MasterDatas.GetParam("presentbox_rate_speeddown", 20);
        present[TreasureType.ConfusionGas] = MasterDatas.GetParam("presentbox_rate_confusion", 20);
        // With a single entry the weight no longer matters: even at 0 the table gives the flag.
        ProbabilityDictPresentBox = IsInTeamBattle ? new() { [TreasureType.BlueFlag] = present[TreasureType.BlueFlag] } : present;
    }

    /// <summary>
    /// Treasures not listed cannot come out in a race. When gas has no use and no debug switch is
    /// on, the defaults leave skates at 3 against the virus at 100000.
    /// </summary>
    public static void InitializeOnRace() => ProbabilityDictPresentBox = ProbabilityDict = new()
    {
        [TreasureType.RollerSkate] = DebugService.Race.IsAttackItemOnly ? 0 : MasterDatas.GetParam("race_rate_skate", 3),
        [TreasureType.SpeedDownGas] = HasUseForGas ? MasterDatas.GetParam("race_rate_speeddown", 3) : 0,
        [TreasureType.ConfusionGas] = HasUseForGas ? MasterDatas.GetParam("race_rate_confusion", 3) : 0,
        [TreasureType.Virus] = DebugService.Race.IsVirusOnly ? RaceVirusWeight : MasterDatas.GetParam("race_rate_virus", RaceVirusWeight),
    };

    public static void InitializeWithTreasureCount(int treasureCount)
    {
        // Takes the unlocked row with the highest Param not above the count: with rows at 0, 5 and
        // 10, a count of 7 uses row 5. If none qualifies, a new, unfilled entity is used.
        var row = GetEntityByTreasureCount(treasureCount);
        ProbabilityDictPresentBox = ProbabilityDict = new()
        {
            [TreasureType.GasMask] = row.GasMask,
            [TreasureType.RollerSkate] = row.SpeedUp,
            [TreasureType.SpeedDownGas] = row.SpeedDown,
            [TreasureType.ConfusionGas] = row.Confusion,
            [TreasureType.Coin] = row.Coin,
            [TreasureType.Skin] = row.Skin,
            [TreasureType.Ball] = GetBallParam(row.Ball),
            [TreasureType.BlueFlag] = GetBlueFlagParam(row.BlueFlag),
            [TreasureType.TowerTicket] = GetTowerTicketParam(row.TowerTicket),
            [TreasureType.Egg] = GetEggParam(row.Egg),
            [TreasureType.TreasureMap] = GetTreasureMapParam(row.TreasureMap),
            [TreasureType.EvolveBook] = GetEvolveBookParam(row.EvolveBook),
            [TreasureType.GatherToken] = GetGatherTokenParam(),
        };
    }

    /// <summary>
    /// A null character is allowed: it counts as having no treasure map yet and room for a key, but
    /// gets no flag.
    /// </summary>
    public static void InitializeCheckedObject(PlayerChara? myChara, int totalBlueKey)
    {
        // None is a real entry, so a search can come up empty: with the defaults alone that is 50
        // of 90, and each entry added below lowers the share.
        var table = ProbabilityDictCheckedObject = new()
        {
            [TreasureType.Ball] = MasterDatas.GetParam("checked_ball_rate", 20),
            [TreasureType.Coin] = MasterDatas.GetParam("checked_coin_rate", 20),
            [TreasureType.None] = MasterDatas.GetParam("checked_no_item_rate", 50),
        };
        // The map is offered only until the character's challenge result reaches 1.
        if (SpecialEventService.IsNow(SpecialEventType.WeekDay) && (myChara?.GetResultChallenge(TaskChallenge.GetTreasureMap) ?? 0) < 1)
            table[TreasureType.TreasureMap] = MasterDatas.GetParam("checked_treasure_map_rate", 50);
        if (myChara is { CurTeam: not ZurezovTeam.None })
            table[TreasureType.BlueFlag] = MasterDatas.GetParam("checked_flag_rate", 20);
        // The comparison is strict, so no key is offered once the total equals the limit.
        var areKeysLeft = totalBlueKey < MasterDatas.GetParam("checked_bluekey_count");
        if (areKeysLeft && HasRoomForKey(myChara) && SpecialEventService.IsNow(SpecialEventType.KeyFes))
            table[TreasureType.BlueKey] = DebugService.IsBlueKeyTooMuch ? 10000 : MasterDatas.GetParam("checked_treasure_rate_bluekey", 5);
    }

    /// <summary>The weekday map's odds for a player who has opened this many boxes.</summary>
    public static TreasureEntity GetEntityByTreasureCount(int treasureCount) =>
        MasterDatas.List<TreasureEntity>().Where(row => row.Param <= treasureCount && MasterDatas.IsUnlock(row))
            .MaxBy(row => row.Param) ?? new();

    /// <summary>
    /// The weight itself goes to the pet service too, so the bonus may depend on it; what comes
    /// back is added, not multiplied.
    /// </summary>
    public static float CalcRateWithPet(TreasureType type, float param) => param + PetService.GetAdditionalTreasureRate(param, type);

    public static float GetBallParam(float weight) => CalcRateWithPet(TreasureType.Ball, weight);

    public static float GetBlueFlagParam(float weight) => !ThisMatch.IsOfflineOnly && IsInTeamBattle ? weight : 0;

    /// <summary>
    /// Both refusals return before the pet is asked, so no bonus can bring tickets back inside a
    /// tower or without a current term.
    /// </summary>
    public static float GetTowerTicketParam(float weight) =>
        TowerService.GetCurrentTerm().id < 1 || IngameService.CurOfflineMapType.IsTower()
            ? 0
            : CalcRateWithPet(TreasureType.TowerTicket, weight);

    /// <summary>
    /// Eggs stop once the player has a recorded egg time.
    /// </summary>
    public static float GetEggParam(float weight) => PlayerDatas.PlayerEntity.LastEggGotAt < 1 ? weight : 0;

    /// <summary>
    /// The event gate comes first and the pet second, so outside the event the bonus is worked out
    /// on a weight of 0.
    /// </summary>
    public static float GetTreasureMapParam(float weight) => CalcRateWithPet(TreasureType.TreasureMap, GetEvolveBookParam(weight));

    public static float GetEvolveBookParam(float weight) => SpecialEventService.IsNow(SpecialEventType.WeekDay) ? weight : 0;

    public static float GetGatherTokenParam() => GatherEntityExtension.Current?.rate_token_from_treasure ?? 0;

    /// <summary>
    /// A computer player must pass both limits: with the defaults it is refused at 2 keys, while a
    /// human with 2 may still get a third.
    /// </summary>
    private static bool HasRoomForKey(PlayerChara? chara) =>
        chara is null
        || (chara.BlueKeyCount < MasterDatas.GetParam("has_bluekey_count_limit", 3)
            && (!chara.IsNPC || chara.BlueKeyCount < MasterDatas.GetParam("npc_has_bluekey_count_limit", 2)));

    private static Dictionary<TreasureType, float> BoxTable(string prefix, string ticketKey, float evolveBookDefault)
    {
        // Joins prefix and name into the master key: "gati_treasure_rate_" and "coin" read
        // "gati_treasure_rate_coin". Names whose fallback is 0 start without weight unless the
        // master sets one.
        float Rate(string name, float fallback = 20) => MasterDatas.GetParam(prefix + name, fallback);

        // GetBallParam, GetTowerTicketParam and GetTreasureMapParam already add the pet's bonus;
        // wrapping them in CalcRateWithPet would count it twice.
        return new()
        {
            // The escape and the wolf game have no mist.
            [TreasureType.GasMask] = ThisMatch.IsFive || ThisMatch.IsWolf ? 0 : CalcRateWithPet(TreasureType.GasMask, Rate("gasmask")),
            [TreasureType.RollerSkate] = CalcRateWithPet(TreasureType.RollerSkate, Rate("skate")),
            [TreasureType.SpeedDownGas] = CalcRateWithPet(TreasureType.SpeedDownGas, Rate("speeddown")),
            [TreasureType.ConfusionGas] = CalcRateWithPet(TreasureType.ConfusionGas, Rate("confusion")),
            [TreasureType.Coin] = CalcRateWithPet(TreasureType.Coin, Rate("coin")),
            [TreasureType.Skin] = CalcRateWithPet(TreasureType.Skin, Rate("skin", 0)),
            [TreasureType.Ball] = GetBallParam(Rate("ball")),
            [TreasureType.BlueFlag] = GetBlueFlagParam(Rate("flag")),
            [TreasureType.TowerTicket] = GetTowerTicketParam(MasterDatas.GetParam(ticketKey, 20)),
            [TreasureType.Egg] = GetEggParam(Rate("egg", 0)),
            [TreasureType.TreasureMap] = GetTreasureMapParam(Rate("treasure_map", 0)),
            [TreasureType.EvolveBook] = CalcRateWithPet(TreasureType.EvolveBook, Rate("evolvebook", evolveBookDefault)),
            [TreasureType.GatherToken] = CalcRateWithPet(TreasureType.GatherToken, GetGatherTokenParam()),
        };
    }
}
