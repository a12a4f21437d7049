/*
 * Logs the special chance master rows and the player's records of them, or wipes those records.
 * Each row becomes one line of text through a Describe method, and LogLines receives the whole
 * sequence.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategorySpecialChance(MWDebugMenuList menu)
    {
        menu.AddItem("SpecialChance 登録されているマスタをログ出力", () => LogLines(MasterDatas.List<SpecialChanceEntity>().Select(DescribeChance)));
        menu.AddItem("SpecialChance 実績をログ出力", () => LogLines(PlayerDatas.List<PlayerSpecialChanceEntity>().Select(DescribeChanceRecord)));
        menu.AddItem("SpecialChance 実績を全て削除", Wipe<PlayerSpecialChanceEntity>);
    }

    private static string DescribeChance(SpecialChanceEntity chance) =>
        $"【{chance.id}:{chance.Title}】 確率: {chance.Lot}, 優先度: {chance.Priority}, 報酬: {chance.Reward}を{chance.RewardValue}付与, "
        + $"表示インターバル{chance.DisplayInterval}, 1日受取上限{chance.MaxReceiveCount}, 1日表示上限: {chance.MaxDisplayCount}, "
        + $"開催期間: {MasterDatas.IsUnlock(chance)}";

    private static string DescribeChanceRecord(PlayerSpecialChanceEntity record)
    {
        // A record may outlive its master row, in which case the title and limits print blank. A
        // stored count of 2 with a limit of 5 prints as 2/5.
        var chance = SpecialChanceService.GetSpecialChanceById(record.SpecialChanceId);
        return $"【{record.SpecialChanceId}: {chance?.Title}】 残り表示回数: {record.CountDisplayed}/{chance?.MaxDisplayCount}, "
            + $"残り受け取り回数: {record.CountReceived}/{chance?.MaxReceiveCount}, "
            + $"前回表示時間: {MWUtil.Time.GetDateTime(record.BeforeDisplayedAt)}, "
            + $"表示回数リセット時間: {MWUtil.Time.GetDateTime(record.CountDisplayedNextResetAt)}";
    }
}
