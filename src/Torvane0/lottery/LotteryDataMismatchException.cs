namespace Torvane0.Lottery;

/// <summary>The stored tickets do not fit the lottery's master rows.</summary>
public sealed class LotteryDataMismatchException(string message) : Exception(message);
