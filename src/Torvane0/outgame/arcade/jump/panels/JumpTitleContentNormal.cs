namespace Torvane0.Jump;

/// <summary>Marks what the title shows until the player starts.</summary>
public sealed class JumpTitleContentNormal : Component;
