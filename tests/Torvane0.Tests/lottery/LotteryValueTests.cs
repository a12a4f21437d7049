/*
 * Checks how the lottery's value objects turn a set and a number into one id and back, and what
 * they report when a value is out of range. The objects need no running game, so the tests call
 * constructors, conversions and static methods directly.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

namespace Torvane0.Tests;

public sealed class LotteryValueTests
{
    /// <summary>
    /// The rows include both ends of each range: 1 and 999 for a set, 1 and 9999 for a number.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 10001)]
    [InlineData(12, 345, 120345)]
    [InlineData(999, 9999, 9999999)]
    public void AnEncodedIdCarriesSetAndNumber(int set, int number, int id)
    {
        // The id is the set times 10000 plus the number, so set 12 with number 345 gives 120345.
        Assert.Equal(id, Lottery.EncodeID(set, number));
        Assert.Equal((new LotterySet(set), new LotteryNumber(number)), Lottery.CreateFromEncodedID(id));
    }

    /// <summary>
    /// 9999 decodes to set 0 and 20000 to number 0, both below the lowest value allowed. The cases
    /// are delegates so that each one throws inside its own assertion.
    /// </summary>
    [Fact]
    public void AValueOutOfRangeIsRefusedByName()
    {
        (Func<object> Make, string Start)[] cases =
        [
            (() => Lottery.CreateFromEncodedID(9999), "LotterySet.Value: 0 is not more than 1"),
            (() => Lottery.CreateFromEncodedID(20000), "LotteryNumber.Value: 0 "),
            (() => (LotterySet)1000, "LotterySet.Value: 1000 is not more than 999, but it should be less than 999"),
            (() => new LotteryNumber(10000), "LotteryNumber.Value: 10000 "),
            (() => new LotteryMaximumLimit(1000, 0), "LotteryMaximumLimit.MaxNumberValue: 0 "),
            (() => new LotteryPublishLimitMax(0), "LotteryPublishLimitMax.Value"),
            (() => new PublishLimit(1, -1), "LimitValue.Value"),
            (() => new ItemOptionID(null!), "ItemOptionID.ID"),
            (() => new PublishCampaign(1, ""), "PublishCampaign.CampaignDisplayName"),
            (() => new LotteryPeriod(DateTime.MaxValue, DateTime.MinValue), "StartAt is more than EndAt"),
        ];
        Assert.All(cases, each => Assert.StartsWith(each.Start, Assert.Throws<LotteryInvalidValueException>(each.Make).Signature));
    }
}
