/*
 * Ties a set and a number to their event and packs the pair into one integer, which serves as the
 * key for issuing and comparing tickets.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>One ticket.</summary>
public sealed class Lottery
{
    public Lottery(int lotteryId, LotteryEvent publisherEvent, LotterySet lotterySet, LotteryNumber lotteryNumber)
    {
        (LotteryId, PublisherEvent, LotterySet, LotteryNumber) = (lotteryId, publisherEvent, lotterySet, lotteryNumber);
        // The lowest accepted code is one above the scaler. With a scaler of 10000, set 1 and
        // number 1 make 10001, which passes, while set 0 always fails for numbers up to 10000.
        ValidationHelper.ThrowIfNotMoreThan(LotterySet.DigitScalerForId + 1, GetLotteryEncodedID(), "Lottery.LotteryId");
    }

    public int LotteryId { get; }
    public LotteryEvent PublisherEvent { get; }
    public LotterySet LotterySet { get; }
    public LotteryNumber LotteryNumber { get; }

    /// <summary>Set 12 and number 345 make 120345.</summary>
    public static int EncodeID(int set, int number) => set * LotterySet.DigitScalerForId + number;

    /// <summary>
    /// Reverses EncodeID as long as the number is below the scaler: 120345 / 10000 gives set 12,
    /// and the remainder gives number 345.
    /// </summary>
    public static (LotterySet Set, LotteryNumber Number) CreateFromEncodedID(int id) =>
        (new LotterySet(id / LotterySet.DigitScalerForId), new LotteryNumber(id % LotterySet.DigitScalerForId));

    public int GetLotteryEncodedID() => EncodeID(LotterySet, LotteryNumber);
}
