/*
 * Fills the top of the result screen: the verdict line, the win title and, on a boss stage, the
 * boss header. InitHeaderText runs these steps in turn with one entity, after Layout has built the
 * labels. Match and boss screens each build only some of the labels, so every write allows for a
 * missing one. The texts also draw on ThisMatch and several services, so the match state must
 * still be in place.
 */
namespace Torvane0.Ingame.Result;

partial class ResultController
{
    private const int MostSurvivorsOfLostHumans = 2;

    private void InitHeaderText(CopiedBattleResultEntity entity)
    {
        InitDescText(entity);
        if (entity.IsWin)
            InitWinText(entity);
        if (isBossStage)
            InitHeaderBoss(entity);
    }

    private void InitDescText(CopiedBattleResultEntity entity)
    {
        // Wins are silent on boss, Gati and wolf matches; losses are silent for the infecting
        // monster and during a quiz.
        var isSilent = entity.IsWin
            ? ThisMatch.IsBoss || ThisMatch.IsGati || ThisMatch.IsWolf
            : entity.IsInfectionUser || QuizService.Data.Value.IsNow();
        _verdict?.SetActive(!entity.IsDotMode && !isSilent);
        _verdict?.Text = Verdict(entity);
        // Both lines share one spot, and their opposite tests of IsDotMode keep them from showing
        // together. In dot mode offline, in a match of five or in Gati, neither shows.
        _dotModeLine?.SetActive(
            entity is { IsDotMode: true, IsInfectionUser: false } && !(ThisMatch.IsOfflineOnly || ThisMatch.IsFive || ThisMatch.IsGati));
    }

    /// <summary>
    /// The order of the cases matters: a won tower comes before the infection verdict, and the Race
    /// mode before the wider IsRace test. In a lost wolf match, three survivors give the plain
    /// defeat, while two or fewer, or no field, give the defeat of the humans.
    /// </summary>
    private static string Verdict(CopiedBattleResultEntity entity) => (ThisMatch.Mode, entity.IsWin) switch
    {
        (_, true) when ThisMatch.IsTower => TowerService.IsQuizTower ? "全問正解！おめでとう！" : "無事、ヴォルゲから逃亡成功!",
        _ when entity.IsInfectionUser => InfectionVerdict(InfectionService.GetGoal(entity.CurrentSkinId) - ThisMatch.KillCount),
        (VorgelGameMode.Race, true) => $"CLEAR TIME: {RaceService.RaceTimeMillisecondsString()}秒",
        (VorgelGameMode.Race, false) => "CLEAR TIME: -",
        _ when ThisMatch.IsRace => entity.IsWin ? "ゴールした！完走おめでとう！" : "",
        _ when ThisMatch.IsWeekday => "宝箱をいくつ開けられたかな？",
        (VorgelGameMode.DravikFive, true) => MainController.HasOthersRunning ? "他ユーザーがまだ挑戦中！" : "",
        (VorgelGameMode.Wolf, false) when ThisMatch.IsOnWolfSide => "ヴォルゲの敗北".Red(),
        (VorgelGameMode.Wolf, false) => (ThisMatch.Field?.Survivors.Count > MostSurvivorsOfLostHumans ? "敗北" : "人間の敗北").Red(),
        _ => entity.Description,
    };

    /// <summary>
    /// With a goal of 5 and 3 catches, 2 are left and stand between the two words; at 0 or below
    /// the skin counts as won.
    /// </summary>
    private static string InfectionVerdict(int catchesToGo) => catchesToGo > 0
        ? MasterDatas.GetWord("result_blue_infection_lose_desc", "倒した！限定スキンまで")
            + catchesToGo
            + MasterDatas.GetWord("result_blue_infection_person_desc", "人")
        : MasterDatas.GetWord("result_blue_infection_win_desc", "倒した！限定スキン獲得");

    private void InitWinText(CopiedBattleResultEntity entity)
    {
        var type = WinTitleText.GetWinTextType(entity);
        // Inactive titles must be searched too, or a title that is switched off could never be
        // switched on.
        foreach (var title in GetComponentsInChildren<WinTitleText>(includeInactive: true))
        {
            title.SetActive(title.Type == type);
            if (title.Type == type)
                title.Refresh(entity);
        }
    }

    private void InitHeaderBoss(CopiedBattleResultEntity entity)
    {
        var isFirstBoss = ThisMatch.MapType == OfflineMapType.ExNormal;
        _headerEx?.SetActive(isFirstBoss);
        _headerExEx?.SetActive(!isFirstBoss);
        // A loss is settled before the map matters, and the Quellin case must precede the general
        // first-boss case, which would otherwise take it.
        _bossVerdict?.Text = (entity.IsWin, isFirstBoss) switch
        {
            (false, _) => "敗北".Red(),
            (true, true) when IngameService.CurMapEntity.IsQuellin() => MasterDatas.GetWord("result_desc_ex_quellin"),
            (true, true) => MasterDatas.GetWord("result_desc_ex_stage"),
            (true, false) => MasterDatas.GetWord("result_desc_ex_ex_stage"),
        };

        // The hint lies outside this screen's own node, two parents up, and is skipped when any
        // step of the path is missing.
        var hint = Node.Parent?.Parent?.Find("SizeFitterContent/SelectTreasureBox");
        hint?.Active = isWin;
        hint?.GetComponentInChildren<Label>(includeInactive: true)?.Text = isFirstBoss
            ? MasterDatas.GetWord("result_float_desc_ex_stage")
            : MasterDatas.GetWord("result_float_desc_ex_ex_stage");
    }
}
