namespace Torvane0.Database;

/// <summary>A skin set pack offer.</summary>
public sealed class PlayerSkinPackEntity : CommonPlayerEntity
{
    [Key] public int SkinPackId;
    public bool HasShownFirst;
    public bool HasShownLast12;
    public bool HasShownLast3;
    public long LastInitedAt;
}
