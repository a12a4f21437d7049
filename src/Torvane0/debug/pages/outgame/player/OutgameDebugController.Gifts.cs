/*
 * Fills the compensation and name reward pages, which create or reset the player's receipt
 * records. Creating entries go through WithLastValid, which picks a master row inside its period
 * and reports the outcome.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryCompensation(MWDebugMenuList menu)
    {
        menu.AddItem("通常お詫び付与データ生成", () => WithLastValid<CompensationEntity>(id =>
        {
            // The row is marked as received before it is stored.
            var row = PlayerDatas.GetPlayerCompensation(id);
            row.IsReceived = true;
            Store(row);
        }));
        // The BookRecount row is spared, so this reset is narrower than the full wipe used for
        // challenge compensations below.
        menu.AddItem("通常お詫び受け取りリセット", Saying(Applied, () =>
            Remove<PlayerCompensationEntity>(row => row.CompensationId != RestoreService.BookRecount)));
        menu.AddItem("チャレンジお詫び付与データ生成", () =>
            WithLastValid<ChallengeCompensationEntity>(id => PlayerDatas.AddPlayerChallengeCompensation(new(id))));
        menu.AddItem("チャレンジお詫び受け取りリセット", Saying(Applied, Wipe<PlayerChallengeCompensationEntity>));
    }

    private void SetCategoryNameReward(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("レコード確認", page =>
        {
            foreach (var row in PlayerDatas.List<PlayerNameRewardEntity>())
            {
                // If the master row is gone or has no names, the name stays blank and the line
                // still shows the id.
                var name = MasterDatas.List<NameRewardEntity>().FindById(row.NameRewardId)?.Names.FirstOrDefault();
                page.AddItem($"{row.NameRewardId}. {name} 受取済:{row.IsReceived}");
            }
        });
        menu.AddItem("受取状況リセット", Wipe<PlayerNameRewardEntity>);
        menu.AddItem("受取済データを生成", () => WithLastValid<NameRewardEntity>(id =>
        {
            PlayerDatas.GetOrAdd<PlayerNameRewardEntity>(id).IsReceived = true;
            Save<PlayerNameRewardEntity>();
        }));
    }

    /// <summary>
    /// Takes the last unlocked row in list order, not the one that starts latest. With none, useId
    /// is not called and the message says so; otherwise the notice comes after useId has run.
    /// </summary>
    private void WithLastValid<T>(Action<int> useId) where T : CommonUnlockEntity
    {
        var last = Unlocked<T>().LastOrDefault();
        if (last is not null)
            useId(last.id);
        Notify(last is null ? "有効な期間内マスタがありません" : Applied);
    }
}
