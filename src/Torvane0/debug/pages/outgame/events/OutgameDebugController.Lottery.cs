/*
 * Fills the lottery page, whose entries drive the sample scene's starter: it resets the data,
 * issues tickets and moves the clock between the distribution and presentation periods.
 * Asynchronous entries are started without waiting for them, and ticket issuing is bound to
 * Lifetime for cancellation.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private const int TicketsInBulk = 50;

    /// <summary>
    /// Read through the adapter at each use, so no starter is kept between taps.
    /// </summary>
    private static LotterySampleSceneStarter LotteryStarter => LotterySampleAdapter.I.LotterySampleSceneStarter;

    private void SetCategoryLottery(MWDebugMenuList menu)
    {
        menu.AddItem("全リセット", () =>
        {
            // The five player tables are wiped before the starter's own reset begins.
            Wipe<PlayerLotteryTicketEntity>();
            Wipe<PlayerPossessionLotteryEntity>();
            Wipe<PlayerWinningLotteryEntity>();
            Wipe<PlayerParticipatedLotteryEventEntity>();
            Wipe<PlayerPublishLimitConfigEntity>();
            LotteryStarter.AllResetAsync().Forget();
        });
        menu.AddItem("くじ1枚発行", () => LotteryStarter.PublishLotteryTicketAsync(Lifetime).Forget());
        menu.AddItem("くじ50枚発行", () => executeAsync(Lifetime).Forget());
        menu.AddItem("絶対当たるくじ1枚発行(結果発表期間は不安定/セーブされない)", () =>
        {
            // A winning ticket needs a running lottery, so without one only a message appears.
            if (LotteryStarter.FetchCurrentLotteryEvent() is null)
                Notify("開催中のくじがありません");
            else
                LotteryStarter.PublishWinningLotteryTicket();
        });
        menu.AddItem("時計を配布開始に戻す", () => LotteryStarter.ChangeCurrentAtToDistributionPeriod());
        menu.AddItem("時計を発表開始に進める", () => LotteryStarter.ChangeCurrentAtToPresentationPeriod());

        static Task executeAsync(CancellationToken cancellationToken) => CommonLoading.I.WhileAsync(async () =>
        {
            // Tickets are issued one after another, each awaited before the next. Cancellation is
            // checked before each round, so tickets already issued stay.
            for (var i = 0; i < TicketsInBulk && !cancellationToken.IsCancellationRequested; i++)
                await LotteryStarter.PublishLotteryTicketAsync(cancellationToken);
        });
    }
}
