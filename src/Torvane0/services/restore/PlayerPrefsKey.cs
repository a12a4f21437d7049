namespace Torvane0.Database.Service;

/// <summary>Device preferences that record a received win-streak reward, in the order of the rewards.</summary>
public enum PlayerPrefsKey
{
    GotFirstContinuousRewardOnce,
    GotSecondContinuousRewardOnce,
    GotThirdContinuousRewardOnce,
}
