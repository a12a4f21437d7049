namespace Torvane0.Database;

/// <summary>How far the player is with a stamp cell.</summary>
public enum GachaStampDetailState
{
    Received = 0,
    ReadyToReceive = 1,
    NotReceived = 2,
}
