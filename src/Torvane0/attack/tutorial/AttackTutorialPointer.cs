namespace Torvane0.Outgame;

/// <summary>Marks the arrow over a step's control.</summary>
public sealed class AttackTutorialPointer : Component;
