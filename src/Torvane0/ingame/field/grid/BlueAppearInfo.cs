namespace Torvane0.Ingame;

/// <summary>A monster that is still to come, and the seconds of match time after which it does.</summary>
public sealed record BlueAppearInfo(BlueEntity BlueEntity, float Time);
