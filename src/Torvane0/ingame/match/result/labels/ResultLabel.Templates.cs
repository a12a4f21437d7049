/*
 * Chooses the card for a result and defines the layout of each one. TemplateFor first asks
 * GetCurrentBonusPanel, which answers only for wins with bonus captions, and falls back to
 * GetNoBonusPanel, which decides by mode and outcome. The Prefab attributes name the types that a
 * layout serves, and Of wraps its list of lines in a ResultLabel. The lines are built later, when
 * that label is laid out, so conditions inside them are read at that time.
 */
using static Torvane0.Ingame.Result.ResultSliderMode;
using static Torvane0.PrefabUtil.PrefabsType;

namespace Torvane0.Ingame.Result;

// Every card of a game that gives experience carries the player's bar.
partial class ResultLabel
{
    /// <summary>The card for a result; a lost run has none.</summary>
    public static PrefabsType? TemplateFor(CopiedBattleResultEntity entity) => GetCurrentBonusPanel(entity) ?? GetNoBonusPanel(entity);

    /// <summary>
    /// One layout serves three types, since RefreshBonuses hides the chips, or the whole row, that
    /// have no caption.
    /// </summary>
    [Prefab(LabelTitleWin), Prefab(LabelTitleBonus1Win), Prefab(LabelTitleBonus2Win)]
    public static Node SurvivalWin() =>
        Of(card => [card.Place(), card.Score(), card.Bonuses(), card.Money(), card.Rank(), Levels(Player, Pet)]);

    /// <summary>
    /// Has no bonus row, as bonus cards are given only for wins, and no bar for the pet.
    /// </summary>
    [Prefab(LabelTitleLose)]
    public static Node SurvivalLose() => Of(card => [card.Place(), card.Score(), card.Money(), card.Rank(), Levels(Player)]);

    /// <summary>
    /// Counts catches in place of a rank, so _ranking and _placeIcon stay null. Serves a loss as
    /// well as a win.
    /// </summary>
    [Prefab(LabelTitleInfectionWin)]
    public static Node Infection() => Of(card => [card.Catches(), card.Score(), card.Money(), card.Rank(), Levels(Player)]);

    [Prefab(LabelTitleZurezovWin)]
    public static Node TeamWin() => Of(card => [card.Place(), card.Flags(), card.Score(), card.Money(), Levels(Player, Pet)]);

    [Prefab(LabelTitleZurezovLose)]
    public static Node TeamLose() => Of(card => [card.Place(), card.Flags(), card.Score(), card.Money(), card.Rank(), Levels(Player)]);

    [Prefab(LabelTitleGatiWin)]
    public static Node GatiWin() => Of(card => [card.Place(), card.Kills(), card.Score(), card.Money(), card.Rank(), Levels(Player, Pet)]);

    [Prefab(LabelTitleGatiLose)]
    public static Node GatiLose() => Of(card => [card.Place(), card.Kills(), card.Score(), card.Money(), card.Rank(), Levels(Player)]);

    /// <summary>
    /// The note that rewards come with the final result appears after a win, while others still
    /// run, or when the player has rescued somebody. Without a Me the rescue comparison is false,
    /// and a null line takes the note's place.
    /// </summary>
    [Prefab(LabelTitleDravikFiveWin), Prefab(LabelTitleDravikFiveLose)]
    public static Node Five() => Of(card =>
    [
        card.Place("助けた人数", "Icons/Menu/Heart"),
        card.Score(),
        card.Money("青ジェム", "Icons/Reward/Gem"),
        IngameService.IsResultWin || MainController.HasOthersRunning || ThisMatch.Me?.RescueCount > 0
            ? Caption("脱出と救助の報酬は、最終結果で受け取れます")
            : null,
    ]);

    /// <summary>
    /// A quiz tower shows no remaining time and so no time bonus either; _time and _timeBonus then
    /// stay null.
    /// </summary>
    [Prefab(LabelTitleTowerWin)]
    public static Node TowerWin() => Of(card => TowerService.IsQuizTower
        ? [card.Money(), Levels(Player)]
        : [card.Clock("残り時間"), card.TimeBonus(), card.Money(), Levels(Player)]);

    [Prefab(LabelTitleTowerLose)]
    public static Node TowerLose() => Of(card => [card.Money(), Levels(Player)]);

    [Prefab(LabelTitleDailyWin)]
    public static Node Weekday() => Of(card => [card.Treasures(), Levels(Player, Pet)]);

    /// <summary>
    /// Ignores the card it is given, because these lines are filled by their own components.
    /// </summary>
    [Prefab(LabelTitleWolfHumanWin), Prefab(LabelTitleWolfHumanLose)]
    public static Node WolfHuman() => Of(_ => [Unmasking(), WorkDone(), WolfPoints(), Levels(Wolf)]);

    [Prefab(LabelTitleWolfEnemyWin), Prefab(LabelTitleWolfEnemyLose)]
    public static Node WolfEnemy() => Of(_ => [Unmasking(), WolfKills(), WolfPoints(), Levels(Wolf)]);

    [Prefab(LabelTitleRaceWin), Prefab(LabelTitleRaceLose)]
    public static Node Race() => Of(card => [card.Place(), card.Score(), card.Money()]);

    [Prefab(LabelTitleGPRaceWin), Prefab(LabelTitleGPRaceLose)]
    public static Node GrandPrix() => Of(card => [card.Place(), card.Clock("タイム"), card.Score(), card.Bonuses(), card.Money()]);

    /// <summary>
    /// RunResultTexts is attached to the whole card, next to the single text components on its
    /// lines.
    /// </summary>
    [Prefab(LabelTitleRun)]
    public static Node Run() => Of(_ => RunCoins()).With(new RunResultTexts());

    private static Node Of(Func<ResultLabel, Node?[]> lines) => Node.Create(new ResultLabel(lines)).Node;

    private static PrefabsType? GetCurrentBonusPanel(CopiedBattleResultEntity entity)
    {
        // These modes keep their own card even for a win with bonuses; wolf and run matches are
        // turned away below as well.
        var hasOwnCard = ThisMatch.IsTower || ThisMatch.IsWeekday || ThisMatch.IsFive || ThisMatch.IsRace || ThisMatch.IsGati;
        if (!entity.IsWin || entity.IsInfectionUser || hasOwnCard || ThisMatch.IsWolf || ThisMatch.IsRun)
            return null;

        // No captions gives null, which hands the choice to GetNoBonusPanel. Two or more share one
        // type: three captions still give the card for two.
        return entity.BonusList().Count switch
        {
            0 => null,
            1 => LabelTitleBonus1Win,
            _ => LabelTitleBonus2Win,
        };
    }

    private static PrefabsType? GetNoBonusPanel(CopiedBattleResultEntity entity)
    {
        // The only null that reaches the caller of TemplateFor: a lost run shows no card.
        if (ThisMatch.IsRun)
            return entity.IsWin ? LabelTitleRun : null;

        // The first matching arm wins, so order matters. Tower, weekday and team battles come
        // before the modes they may run in, the wolf side comes before the plain wolf arm, and
        // infection comes near the end: an infected player in Gati gets the Gati card, not the
        // infection one. Weekday and infection name the same card twice because it does not depend
        // on the outcome.
        var (won, lost) = ThisMatch.Mode switch
        {
            VorgelGameMode.DravikFive => (LabelTitleDravikFiveWin, LabelTitleDravikFiveLose),
            _ when ThisMatch.IsTower => (LabelTitleTowerWin, LabelTitleTowerLose),
            _ when ThisMatch.IsWeekday => (LabelTitleDailyWin, LabelTitleDailyWin),
            _ when entity.IsTeamBattle => (LabelTitleZurezovWin, LabelTitleZurezovLose),
            VorgelGameMode.Gati => (LabelTitleGatiWin, LabelTitleGatiLose),
            VorgelGameMode.Wolf when ThisMatch.IsOnWolfSide => (LabelTitleWolfEnemyWin, LabelTitleWolfEnemyLose),
            VorgelGameMode.Wolf => (LabelTitleWolfHumanWin, LabelTitleWolfHumanLose),
            VorgelGameMode.Race => (LabelTitleRaceWin, LabelTitleRaceLose),
            VorgelGameMode.RaceGP or VorgelGameMode.RaceGPYosen => (LabelTitleGPRaceWin, LabelTitleGPRaceLose),
            _ when ThisMatch.IsInfected => (LabelTitleInfectionWin, LabelTitleInfectionWin),
            _ => (LabelTitleWin, LabelTitleLose),
        };
        return entity.IsWin ? won : lost;
    }
}
