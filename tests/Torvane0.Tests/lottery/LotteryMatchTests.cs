/*
 * Checks which tickets each winning rule accepts and how a faulty rule is reported. The first test
 * replaces the First rule of event 1 with the one in its data row, saves losers and winners
 * together and compares the winners found. The second breaks a rule after Setup, sees the check
 * fail, mends it and checks again.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Application;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

namespace Torvane0.Tests;

public sealed class LotteryMatchTests : LotteryTest
{
    [Theory]
    [InlineData(1, 0, 0, "3-1234 4-1", "3-1234 4-1", "3-1 4-1234")]
    [InlineData(2, 0, 0, "3-1234", "1-1234 999-1234", "3-1235")]
    [InlineData(3, 0, 0, "3-1234", "3-1 3-9999", "4-1234 30-1")]
    [InlineData(4, 2, 2, "3-1234", "1-34 2-134 3-9934", "3-1243 34-4")]
    [InlineData(4, 2, 2, "3-1200", "1-100", "1-10")]
    [InlineData(4, 1, 2, "3-1234 3-5", "1-12 1-123 1-1299 1-5", "1-2 1-312 1-50")]
    [InlineData(5, 1, 1, "7-1", "7-5 70-5 799-5", "17-7 8-1")]
    [InlineData(5, 2, 1, "17-1", "7-5 997-5", "70-7")]
    [InlineData(4, 1, 0, "3-1234", "1-1 2-9999", "")]
    [InlineData(2, 0, 0, "", "", "1-2")]
    public void ARuleLetsJustItsTicketsWin(int logic, int direction, int digits, string drawn, string winners, string losers)
    {
        AddEvent(1);
        // AddEvent adds the First condition before the others. Pointing it at set 99 cuts it off
        // from the numbers that AddEvent drew.
        var condition = MasterDatas.List<LotteryWinningConditionEntity>()[0];
        (condition.winning_condition_logic_type, condition.lottery_winning_number_set_id) = (logic, 99);
        AddMaster(new LotteryPartialMatchLogicEntity { partial_match_target_type = 1, partial_match_direction_type = direction });
        AddMaster(new LotteryPartialMatchDigitEntity { partial_match_digit_count = digits });
        foreach (var (set, number) in Pairs(drawn))
            AddMaster(new LotteryWinningNumberSetEntity { lottery_winning_number_set_id = 99, lottery_set = set, lottery_number = number });
        Hold(1, [.. Pairs(losers), .. Pairs(winners)]);
        Run(Setup());

        var first = LotteryProvider.ValidateWinnerLottery(Day(6)).WinningLotteries[1][LotteryWinningGrade.First];

        Assert.Equal(Pairs(winners), first.Winners.Select(win => (win.Lottery.LotterySet, win.Lottery.LotteryNumber)));
        // Digits are reported for logic 4 and 5; the whole-value rules have no partial match and
        // give null.
        Assert.Equal(logic >= 4 ? digits : null, first.Grade.WinningCondition.PartialMatchLogic?.DigitCount);
    }

    [Theory]
    [InlineData(0, " WinningConditionLogicType is not defined")]
    [InlineData(6, " WinningConditionLogicType is not defined")]
    [InlineData(4, " PartialMatch is not found")]
    public void ABadRuleIsNamedAndRecordsNoWinUntilItIsMended(int logic, string signature)
    {
        AddEvent(1);
        Hold(1, (1, 2));
        Run(Setup());
        var last = Adapter.SampleLotteryWinningConditions[^1];

        last.WinningConditionLogicType = logic;
        var error = Assert.Throws<LotteryDataMismatchException>(() => LotteryProvider.ValidateWinnerLottery(Day(6)));
        // Restores the value that AddEvent gave the Third grade. Ticket (1, 2) then wins 11, 12
        // and 13 once each, so the failed check left nothing behind.
        last.WinningConditionLogicType = 2;
        LotteryProvider.ValidateWinnerLottery(Day(6));

        Assert.StartsWith(signature, error.Signature);
        Assert.Equal([11, 12, 13], Adapter.PlayerWinningLotteries.Select(win => win.GradeId));
    }

    /// <summary>
    /// Empty text gives an empty array, which the rows without tickets or drawn numbers need.
    /// </summary>
    private static (int Set, int Number)[] Pairs(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(pair => pair.Split('-'))
        .Select(pair => (int.Parse(pair[0]), int.Parse(pair[1])))];
}
