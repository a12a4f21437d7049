/*
 * Opens the three list popups with data from the model, whose property starts the lottery if its
 * tables are not loaded.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Application;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

partial class LotterySampleSceneStarter
{
    public void ShowLotteryTickets()
    {
        // Throws when no event is on, before any popup opens.
        var limit = Model.GetLotteryStatus().PublishLimitDTO;
        // Tickets whose set has no mark are left out, so the count reported below excludes them.
        var tickets = Model.GetPossessionLotteries().Select(pair => new SampleLotteryInventoryDTO(pair.Ticket, pair.OptionId)).ToList();
        SampleAdapter.Open<SampleLotteryInventoryListPopup>()?.Setup(tickets, limit);
        SetStatus($"所持くじの枚数は{tickets.Count}枚です");
    }

    public void ShowLotteryPrizes()
    {
        // This check must come before IsPresentationLotteryTerm, which throws without an event.
        if (Model.FetchCurrentLotteryEvent() is not { } summary)
        {
            Log.Error("開催中のくじがありません");
            return;
        }

        var isDrawn = Model.IsPresentationLotteryTerm;
        SampleAdapter.Open<SampleLotteryPrizeListPopup>()?.Setup(
            summary.LotteryPrizeDTOs.Select(prize => new SampleLotteryPrizeRewardDTO(prize, prize.MergedItems(), isDrawn)));
    }

    public void ShowWonLotteryTickets()
    {
        // The tickets are validated on the way, so a failed check throws and no list opens.
        var history = Model.GetWinningLotteryHistory();
        SampleAdapter.Open<SampleLotteryResultListPopup>()?.Setup(history.WinningLotteries.Values);
        SetStatus("当選履歴を表示しました");
    }
}
