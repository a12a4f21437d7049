namespace Torvane0.Online;

/// <summary>The small room-wide messages of the game.</summary>
public enum RaiseEventType : byte
{
    /// <summary>From the master only, cached for those who join later.</summary>
    TapGameStartBtn = 0,

    /// <summary>Carries the barrier's new length.</summary>
    OnBarrierExpanded = 1,

    OnShownWinResult = 2,

    /// <summary>From the master only. Carries the team: 1 red, 2 blue.</summary>
    OnBigFlagComplete = 3,

    ReadyToIngame = 4,

    /// <summary>Carries the leaving player's id.</summary>
    LeaveWolfRoomOnResult = 5,

    /// <summary>Carries the <see cref="WinReason"/> of an end that a player has seen. The first of a match holds for everybody.</summary>
    WolfEnded = 6,

    /// <summary>Carries the id of a human who is out of the match, from whoever drives him.</summary>
    HumanFell = 7,
}
