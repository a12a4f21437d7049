/*
 * Decides when a tutorial comes up by itself. A Rule names two preference keys and the master
 * parameter for the interval; its RunIf passes them to ShowTutorialIfNeeded if the condition
 * holds, and that method opens the popup unless the player has opted out or the interval is still
 * running. A close callback given to a Rule also runs when the tutorial is skipped, so callers can
 * go on from it. The main tutorial has no Rule: it depends on MainTutorialPhase.
 */
namespace Torvane0.UI;

partial class TutorialTypeExtension
{
    /// <summary>
    /// Four rules share this interval, but each has its own key for the last showing.
    /// </summary>
    private const string SharedInterval = "interval_ex_stage_tutorial_pop";

    // The keys are stored on players' devices, misspelling included.
    private static readonly Rule Infection =
        new("is_shown_blue_infection_tutorial", "blue_infection_tutorial_pop_last_show_at", "interval_blue_infection_tutorial_pop");
    private static readonly Rule BlueKey =
        new("is_shown_bule_key_tutorial", "blue_key_tutorial_pop_last_show_at", "interval_blue_key_tutorial_pop");
    private static readonly Rule Gati = new("is_shown_gati_battle_tutorial", "gati_battle_tutorial_pop_last_show_at", SharedInterval);
    private static readonly Rule DravikFive = new("is_shown_dravik_five_tutorial", "dravik_five_tutorial_pop_last_show_at", SharedInterval);
    private static readonly Rule Weekday = new("is_shown_weekday_stage_tutorial", "ex_stage_weekday_pop_last_show_at", SharedInterval);
    private static readonly Rule ExStage = new("is_shown_ex_stage_tutorial", "ex_stage_tutorial_pop_last_show_at", SharedInterval);

    /// <summary>Runs the type's own rule; a type that has none is shown at once.</summary>
    public static Task ShowIfNeeded(this TutorialType type) => type switch
    {
        TutorialType.Tutorial => ShowMainTutorialIfNeeded(),
        TutorialType.HowtoGati => ShowGatiBattleTutorialIfNeeded(),
        TutorialType.HowtoDravikFive => ShowDravikFiveTutorialIfNeeded(),
        TutorialType.Infection => ShowBlueInfectionTutorialIfNeeded(),
        TutorialType.BlueKey => ShowBlueKeyTutorialIfNeeded(),
        _ => type.ShowPopupAsync(isAlwaysShowButton: true),
    };

    /// <summary>
    /// Completion is recorded in the close callback, so if the app ends with the popup still open,
    /// the tutorial is still due next time.
    /// </summary>
    public static Task ShowMainTutorialIfNeeded() => MainTutorialPhase.CompletedMainTutorial.HasCompleted()
        ? Task.CompletedTask
        : TutorialType.Tutorial.ShowPopupAsync(isAlwaysShowButton: true, _ =>
        {
            MainTutorialPhase.CompletedMainTutorial.Complete();
            PlayerDatas.SaveAsync<PlayerEntity>().Forget();
        });

    public static Task ShowGatiBattleTutorialIfNeeded() => Gati.RunIf(GatiService.IsGatiBattleUnlocked, TutorialType.HowtoGati);

    public static Task ShowDravikFiveTutorialIfNeeded() => DravikFive.RunIf(true, TutorialType.HowtoDravikFive);

    /// <summary>
    /// Both variants use the BlueKey rule, so opting out of one also silences the other.
    /// </summary>
    public static Task ShowBlueKeyTutorialIfNeeded() => BlueKey.RunIf(
        SpecialEventService.IsNow(SpecialEventType.KeyFes),
        MasterDatas.List<MapEntity>().Exists(map => map.IsQuellin() && !map.IsEx && MasterDatas.IsUnlock(map))
            ? TutorialType.BlueKeyQuellin
            : TutorialType.BlueKey);

    /// <summary>
    /// Both limits are strict: it takes at least 2 matches and, with a parameter of 10, an id of at
    /// least 11.
    /// </summary>
    public static Task ShowBlueInfectionTutorialIfNeeded() => Infection.RunIf(
        PlayerDatas.AnalyticsEntity.TotalMatchCount() > 1
            && MasterDatas.GetLevelUpEntity().id > MasterDatas.GetParam("level_blue_infection", 10),
        TutorialType.Infection);

    public static void ShowWeekdayTutorialIfNeeded(Action onCloseCb) =>
        Weekday.RunIf(SpecialEventService.IsNow(SpecialEventType.WeekDay), TutorialType.HowtoGohoubi, onCloseCb).Forget();

    /// <summary>
    /// The "or" belongs to the pattern, not to the &amp;&amp;: the unlock is required for Normal
    /// and Quellin alike.
    /// </summary>
    public static void ShowExStageTutorialIfNeeded(Action onCloseCb) => ExStage.RunIf(
        MasterDatas.IsUnlock("ex_stage") && IngameService.CurExStageTypeReady is ExStageType.Normal or ExStageType.Quellin,
        IngameService.CurExStageTypeReady == ExStageType.Quellin ? TutorialType.ExStageQuellin : TutorialType.ExStage,
        onCloseCb).Forget();

    /// <summary>Shows the tutorial at most once per interval, until the player asks never to see it again.</summary>
    public static Task ShowTutorialIfNeeded(
        TutorialType type, string prefKey, string lastShowKey, float displayInterval, Action? onCloseCb = null)
    {
        // The opt-out is tested first, so the interval is not consulted for a player who has opted
        // out.
        if (Preferences.GetInt(prefKey) > 0 || !MWUtil.Time.IsCompletedInterval(lastShowKey, displayInterval))
            return Skip(onCloseCb);

        return type.ShowPopupAsync(isAlwaysShowButton: false, isNeverShow =>
        {
            // An unticked box stores 0, which lets the tutorial return after the interval.
            Preferences.SetInt(prefKey, isNeverShow ? 1 : 0);
            Preferences.Save();
            onCloseCb?.Invoke();
        });
    }

    private static Task Skip(Action? onCloseCb)
    {
        onCloseCb?.Invoke();
        return Task.CompletedTask;
    }

    private sealed record Rule(string PrefKey, string LastShowKey, string IntervalParam)
    {
        /// <summary>
        /// If the condition fails, neither preference key is used, but the callback still runs.
        /// </summary>
        public Task RunIf(bool condition, TutorialType type, Action? onCloseCb = null) =>
            condition ? ShowTutorialIfNeeded(type, PrefKey, LastShowKey, MasterDatas.GetParam(IntervalParam), onCloseCb) : Skip(onCloseCb);
    }
}
