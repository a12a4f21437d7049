namespace Torvane0.Database;

/// <summary>Which reminders of a skin set offer the player has seen, and when its window began.</summary>
public sealed class PlayerSkinPackEntity : CommonPlayerEntity
{
    [Key] public int SkinPackId;
    public bool HasShownFirst;
    public bool HasShownLast12;
    public bool HasShownLast3;
    public long LastInitedAt;
}
