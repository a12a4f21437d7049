namespace Torvane0.Jump;

/// <summary>Marks where the countdown plays.</summary>
public sealed class JumpTitleContentCountDown : Component;
