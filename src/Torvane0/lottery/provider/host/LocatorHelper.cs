/*
 * Resolves a role from the shared Locator at each read and keeps no copy, so a role registered
 * anew is seen by the next read.
 */
using Fenmoor.Shared.Utility;

namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's four roles, as <see cref="LotteryProvider.Setup"/> registered them.</summary>
public static class LocatorHelper
{
    public static IExternalLotteryModel ExternalLotteryModel => Require<IExternalLotteryModel>();
    public static IExternalDataProvider ExternalDataProvider => Require<IExternalDataProvider>();
    public static ILotteryEventHandler LotteryEventHandler => Require<ILotteryEventHandler>();
    public static ILotteryResourceProvider ResourceProvider => Require<ILotteryResourceProvider>();

    /// <summary>
    /// Fails at once with the missing interface's name, so callers need no null check.
    /// </summary>
    private static T Require<T>() where T : class =>
        Locator.Instance.Resolve<T>() ?? throw new InvalidOperationException($"The lottery is not set up: it has no {typeof(T).Name}.");
}
