/*
 * Offers rows that raise, reset or reveal challenge progress. Raising goes through MissionDoubler
 * or AddChallengeProgress, one row per kind, and resets go through Wipe or ChangeAll, which save
 * the table themselves.
 */
namespace Torvane0.Debugging;

partial class BaseDebugController
{
    /// <summary>
    /// End closes the enum and is not a kind, so it gets no row. The rows for everything pass End
    /// itself to MissionDoubler.
    /// </summary>
    private static IEnumerable<TaskChallenge> MissionKinds => Enum.GetValues<TaskChallenge>().Where(kind => kind < TaskChallenge.End);

    protected static void SetCategoryChallenge(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("チャレンジ進捗を全部2倍にする", page =>
        {
            page.AddItem("すべてx10", () => MissionDoubler.Double(TaskChallenge.End, times: 10));
            page.AddItem("すべて", () => MissionDoubler.Double(TaskChallenge.End));
            foreach (var kind in MissionKinds)
                page.AddItem($"{kind}", () => MissionDoubler.Double(kind));
        });
        menu.AddCategoryItem("チャレンジ進捗+1", page =>
        {
            foreach (var kind in MissionKinds)
                page.AddItem($"{kind}", () => PlayerDatas.AddChallengeProgress(kind, 1, false));
        });
        menu.AddItem("デイリーチャレンジ(進撃含む)のリセットを迎える", () =>
        {
            // A reset time of 0 lies before any current time, so the daily reset counts as due at
            // the next check.
            PlayerDatas.PlayerEntity.DailyChallengeNextResetAt = 0;
            Save<PlayerEntity>();
        });
        menu.AddCategoryItem("チャレンジ実績リセット", SetCategoryChallengeReset);
        menu.AddItem("Ip2進捗2倍", MissionDoubler.DoubleIp2);
        menu.AddItem("Ip2進捗リセット", Wipe<PlayerIp2DetailEntity>);
        menu.AddSwitch("TaskType表示", () => DebugService.Challenge.CanShowTaskType);
        menu.AddSwitch("Dependent表示", () => DebugService.Challenge.CanShowHidden);
        menu.AddSwitch("デバッグ進捗ボタン表示", () => DebugService.Challenge.CanShowDebugPlus);
        menu.AddSwitch("タイトルをすべて自動補完に置き換える", () => DebugService.Challenge.IsForcedAutoTitle);
    }

    /// <summary>Changes every row of a player table, and saves it.</summary>
    protected static void ChangeAll<T>(Action<T> change) where T : CommonPlayerEntity
    {
        // Changes the rows in memory first and saves once at the end, not once per row.
        PlayerDatas.List<T>().ForEach(change);
        Save<T>();
    }

    private static void SetCategoryChallengeReset(MWDebugMenuList menu)
    {
        // Wipes the table, while the two rows below keep its rows and change one column. A
        // received row at 30 becomes 0 and still received, or 30 and not received.
        menu.AddItem("全リセット", Wipe<PlayerChallengeDetailEntity>);
        menu.AddItem("進捗リセット", () => ChangeAll<PlayerChallengeDetailEntity>(row => row.Progress = 0));
        menu.AddItem("受取リセット", () => ChangeAll<PlayerChallengeDetailEntity>(row => row.IsReceived = false));
    }
}
