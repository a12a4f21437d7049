/*
 * Waits for the cached decks of ticket IDs to be filled, then overwrites each in place with IDs of
 * known mark and number.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Service;

namespace Torvane0.Playtest;

/// <summary>Takes the luck out of the lottery.</summary>
internal static class LotteryCommands
{
    [ScriptCommand("stack-tickets", "makes the next lottery tickets bear each mark in turn, and no winning number in full")]
    private static void StackTickets(ScriptRun run)
    {
        var decks = LotteryPublishService.LotteryIDCacheByEventId;
        run.Until(() => decks.Count > 0, "no tickets are on offer");
        // The smallest max_set of all events, so that no deck gets a mark beyond its own event's
        // range.
        var marks = MasterDatas.List<LotteryEventEntity>().Min(row => row.max_set);
        var winning = MasterDatas.List<LotteryWinningNumberSetEntity>().Select(row => row.lottery_number);
        foreach (var deck in decks.Values)
        {
            var numbers = Enumerable.Range(1, 999).Except(winning).Take(deck.Count).ToList();
            deck.Clear();
            // Marks count from 1 and repeat: with three marks the tickets bear 1, 2, 3, 1, 2 and
            // so on.
            deck.AddRange(numbers.Select((number, i) => Lottery.EncodeID(1 + i % marks, number)));
        }
    }
}
