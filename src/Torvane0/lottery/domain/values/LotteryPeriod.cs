/*
 * Keeps a start no later than its end: construction throws LotteryInvalidValueException otherwise,
 * and equal ends give a period of one instant.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;

/// <summary>A stretch of time that includes both of its ends.</summary>
public readonly record struct LotteryPeriod(DateTime StartAt, DateTime EndAt)
{
    public DateTime StartAt { get; } =
        StartAt <= EndAt ? StartAt : throw new LotteryInvalidValueException("StartAt is more than EndAt in LotteryPeriod");

    public DateTime EndAt { get; } = EndAt;

    public bool IsWithin(DateTime at) => StartAt <= at && at <= EndAt;

    /// <summary>
    /// Ignores EndAt, so it stays true after the period is over.
    /// </summary>
    public bool IsAfterStart(DateTime at) => StartAt <= at;
}
