/*
 * Fills the gather event page and its gacha subpage, both working on the player's record for the
 * first unlocked gather event. Without such an event the record fields are left out, while the
 * entries that clear progress or rewards stay available.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private void SetCategoryGather(MWDebugMenuList menu)
    {
        if (MasterDatas.FirstUnlocked<GatherEntity>() is { } gather)
        {
            menu.AddInputItem("アイテム獲得数", Record().Progress, medals =>
            {
                Record().Progress = medals;
                Save<PlayerGatherEntity>();
                // Started after the save and not awaited, so the menu stays usable while the score
                // syncs.
                GatherService.SyncGatherScore(Lifetime).Forget();
            });

            // Looked up at each use, since the next row takes it out of its table.
            PlayerGatherEntity Record() => PlayerDatas.GetOrAdd<PlayerGatherEntity>(gather.id);
        }
        menu.AddItem("アイテム獲得数/開始演出履歴削除", Wipe<PlayerGatherEntity>);
        // Keeps the reward rows and only zeroes their time of receipt.
        menu.AddItem("報酬を未受取にする", () => ChangeAll<PlayerGatherRewardEntity>(row => row.ReceivedAt = 0));
        menu.AddCategoryItem("ガチャ", SetCategoryGatherGacha);
    }

    private static void SetCategoryGatherGacha(MWDebugMenuList menu)
    {
        // With no unlocked event there is no id to look a record up by, so the page stays empty.
        if (MasterDatas.FirstUnlocked<GatherEntity>() is not { } gather)
            return;
        var record = PlayerDatas.GetOrAdd<PlayerGatherEntity>(gather.id);
        menu.AddField("リセットした回数", () => record.ResetCount, Save<PlayerGatherEntity>);
    }
}
