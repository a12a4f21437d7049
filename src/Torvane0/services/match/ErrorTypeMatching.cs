/*
 * Lists the causes for which a match room gives up. The values count up from 0, so an unset
 * variable reads as OnPhotonAnyError.
 */
namespace Torvane0.Common.Enum;

/// <summary>Why a match room gave up.</summary>
public enum ErrorTypeMatching
{
    OnPhotonAnyError,
    FailedToGoIngameAfterMaster,
    TimeoutOnFriendMatch,
    FriendMatchRoomOpenedForRandomMatchPlayersOnPlayerWaitingInHome,
    FriendMatchRoomClosedForMovingToIngameOnPlayerWaitingInHome,
    HostDisconnected,
    NetworkError,
    OnPhotonDisconnected,
}
