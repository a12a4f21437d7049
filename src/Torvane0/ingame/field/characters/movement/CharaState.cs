namespace Torvane0.Ingame;

/// <summary>What a walker is doing. The values travel in the character stream.</summary>
public enum CharaState { Stop, Walk, Action, Killed, ReadyToHide, Hidden, ReadyToLeave }

/// <summary>How a walker moves. The values travel in the character stream.</summary>
public enum SpeedState { None, Warp, Walk, Dash, Win }

/// <summary>The phases of a trolley ride.</summary>
public enum TrolleyState { None, PreRide, RideNow, AfterRide }
