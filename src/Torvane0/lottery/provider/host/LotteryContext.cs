namespace Fenmoor.SharedOutGame.Lottery.Scripts.Application;

/// <summary>The four roles that the host plays for the lottery.</summary>
public sealed record LotteryContext(
    ILotteryEventHandler LotteryEventHandler,
    IExternalDataProvider ExternalDataProvider,
    IExternalLotteryModel ExternalLotteryModel,
    ILotteryResourceProvider ResourceProvider);
