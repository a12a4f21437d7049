/*
 * Drives five reels, the set first and then the thousands to the units. SetupAsync loads the
 * sprites and opens the reels that the condition counts; afterwards RotationSlot spins to a result
 * or FixedSlot shows it at once. Both hand out the values through Stops, and a closed reel ignores
 * its own. Layout creates the reels, so it must come before SetupAsync.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>The slot machine: a reel for the set and four for the digits, of which only those that count are open.</summary>
public sealed class SlotView : Component
{
    private ReelView[] _reelViews = [];

    public async Task SetupAsync(Node owner, LotteryOptionSetDTO optionSet, WinningConditionDTO condition)
    {
        var resources = LocatorHelper.ResourceProvider;

        // A reel numbers its symbols by their order, whatever order the rows came in.
        var sets = await resources.LoadSetAllAsync(owner, new SortedDictionary<int, string>(optionSet.LotteryOptionSets.ToDictionary()));
        if (sets.Count == 0)
            LogHelper.LogError("_setCellSprites count is zero");
        var digits = await resources.LoadNumbers1To10Async(owner);
        if (digits.Count == 0)
            LogHelper.LogError("_numberCellSprites count is zero");
        // Thrown before a reel is set up, so the previous symbols stay as they were.
        if (condition.WinningConditionLogicType == LotteryWinningConditionLogicType.SetPartialMatch)
            throw new InvalidOperationException("SetPartialMatchは未実装です");

        _reelViews[0].Setup(sets, 1, condition.CountsSet(), resources.LoadAnySetCondition());
        for (var place = 0; place < TicketFace.Digits; place++)
            _reelViews[place + 1].Setup(digits, 0, condition.CountsDigit(place), resources.LoadAnyNumberCondition());
    }

    public async Task RotationSlot(int set, int number, CancellationToken cancellationToken)
    {
        // The whirr loops, so the finally has to stop it, also after a cancelled or failed spin.
        // Without an audio operator group is null.
        var group = LotterySound.Operator?.Play(
            SampleConst.Group.SE.Reel, LocatorHelper.ResourceProvider.ReelRotatingSEName, isLoop: true, bindOnScene: true);
        try
        {
            await Task.WhenAll(Stops(set, number).Select(stop => stop.Reel.SpinReelAsync(stop.Value, cancellationToken)));
        }
        finally
        {
            if (!string.IsNullOrEmpty(group))
                LotterySound.Operator?.Stop(group);
        }
    }

    public void FixedSlot(int set, int number)
    {
        foreach (var (reel, value) in Stops(set, number))
            reel.FixedReel(value);
    }

    protected override Node Layout()
    {
        // Full speed lasts 0.3, 0.55, 0.8, 1.05 and 1.3 seconds, so the reels begin to slow down
        // from left to right.
        _reelViews = [.. Enumerable.Range(0, 1 + TicketFace.Digits).Select(i => Node.Create(new ReelView(0.3f + 0.25f * i)))];
        return Box(
            616, 256,
            Sliced(LotteryLook.Parts + "Cabinet").Filling(),
            LotteryLook.Bulbs("Bulbs", 616, 256),
            _reelViews[0].At(Anchor.Center, -214),
            Row([.. _reelViews[1..].Select(reel => reel.Node)]).Gap(6).At(Anchor.Center, 61));
    }

    /// <summary>
    /// Set 2 and number 407 give the reels 2, 0, 4, 0 and 7.
    /// </summary>
    private IEnumerable<(ReelView Reel, int Value)> Stops(int set, int number) => _reelViews.Zip([set, .. TicketFace.DigitsOf(number)]);
}
