namespace Torvane0.Ingame;

/// <summary>A side of the flag battle.</summary>
public enum ZurezovTeam { None, Red, Blue }
