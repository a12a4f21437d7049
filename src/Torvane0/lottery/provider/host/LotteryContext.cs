namespace Torvane0.Lottery;

/// <summary>The four roles that the host plays for the lottery.</summary>
public sealed record LotteryContext(
    ILotteryEventHandler LotteryEventHandler,
    IExternalDataProvider ExternalDataProvider,
    IExternalLotteryModel ExternalLotteryModel,
    ILotteryResourceProvider ResourceProvider);
