/*
 * Fills the scratch card page: the number of cards held for the first unlocked term, a switch for
 * real presents only and a wipe of the scratch data. The card entry is left out when no term is
 * unlocked.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryScratch(MWDebugMenuList menu)
    {
        if (MasterDatas.FirstUnlocked<ScratchTermEntity>() is { } term)
        {
            menu.AddInputItem("所持スクラッチ", Record().TicketCount, tickets =>
            {
                Record().TicketCount = tickets;
                Save<PlayerScratchEntity>();
                // Runs after the save, so the reload follows the new count, and asks for the
                // remaining counts to be fetched too.
                ScratchService.I.Reload(withFetchRemainCounts: true);
            });

            PlayerScratchEntity Record() => PlayerDatas.GetOrAdd<PlayerScratchEntity>(term.main_id);
        }
        menu.AddSwitch("リアルプレゼントしか当たらない", () => DebugService.Scratch.IsOnlyRealPresent);
        menu.AddItem("関連データ全削除", () =>
        {
            Wipe<PlayerScratchEntity>();
            Wipe<PlayerScratchHistoryEntity>();
            Wipe<PlayerScratchRewardEntity>();
        });
    }
}
