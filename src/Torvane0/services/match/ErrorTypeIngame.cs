/*
 * Numbers the causes that end a match early. ErrorTypeIngameExtension shows them as a 1 and two
 * digits, so OnPhotonError reads 105, and IngameResult takes None as no error.
 */
namespace Torvane0.Database;

/// <summary>Why a match was cut short.</summary>
public enum ErrorTypeIngame
{
    None = 0,
    InstantiateMyCharaOnOffline = 1,
    InstantiateNPCOnOffline = 2,
    InstantiateNPCDuplicated = 3,
    FailedToLoadMap = 4,
    OnPhotonError = 5,
    DelayGlitchDetected = 6,
    NetworkNotReachable = 7,
    TimeoutWaitForInitNPCsInInfection = 8,
    TimeoutWaitForJoinPlayerToMap = 9,
    NotOfflineButNotInRoom = 10,
    WolfOffline = 11,
    OnlineOnlyMatchButLonely = 12,
    End = 13,
}
