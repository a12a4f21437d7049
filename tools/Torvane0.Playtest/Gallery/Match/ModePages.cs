/*
 * Fills the result, notice and meeting panels of these modes with made-up players and numbers, so
 * that they can be shown without playing a match.
 */
namespace Torvane0.Playtest;

/// <summary>The panels of the five-player escape and the wolf mode.</summary>
internal static class ModePages
{
    /// <summary>
    /// Built anew on each read. The players at indexes 0 and 2 have escaped, the other two have
    /// not.
    /// </summary>
    private static IngamePlayerInfo[] Team =>
    [
        .. new[] { "こはく", "みなと", "つむぎ", "ながいなまえのこ" }.Select((name, i) =>
            new IngamePlayerInfo($"gallery-player-{i}", name, false, i + 1, ZurezovTeam.None) { IsDravikFiveEscaped = i % 2 == 0 }),
    ];

    [Gallery("modes/PopupDravikFiveResultWin")]
    public static void Escaped(ScriptRun run)
    {
        DravikFiveService.IsEnableVideoReward = true;
        BasePopup.Open<PopupDravikFiveResultWin>()!.Init(5, 2, 120, 12, 0, 4, null);
    }

    [Gallery("modes/PopupDravikFiveResultDead")]
    public static void Caught(ScriptRun run) => BasePopup.Open<PopupDravikFiveResultDead>()!.Init(Team, 3);

    [Gallery("modes/PopupDravikFiveNotify")]
    public static void Notice(ScriptRun run) => BasePopup.Open<PopupDravikFiveNotify>()!.Init(PopupDravikFiveNotify.NotifyType.Valve);

    [Gallery("modes/MeetingPanel")]
    public static void Meeting(ScriptRun run)
    {
        // The service is set up first and the players registered next, so the panel opens with
        // them in place.
        WolfService.Init();
        Array.ForEach(Team, IngameCharaService.SetIngamePlayerInfo);
        MeetingPanel.Show();
    }
}
