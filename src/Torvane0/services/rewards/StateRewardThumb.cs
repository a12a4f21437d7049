namespace Torvane0.Common.Enum;

/// <summary>How far the player is with one reward of a track.</summary>
public enum StateRewardThumb
{
    Locked,
    ReadyToReceive,
    Received,
    None,
}
