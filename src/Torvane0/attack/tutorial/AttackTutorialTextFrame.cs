namespace Torvane0.Outgame;

/// <summary>Marks the card that holds a step's instruction.</summary>
public sealed class AttackTutorialTextFrame : Component;
