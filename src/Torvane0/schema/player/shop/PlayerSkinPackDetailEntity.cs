namespace Torvane0.Database;

/// <summary>How many of one item of a pack the player has taken, against the item's limit.</summary>
public sealed class PlayerSkinPackDetailEntity : CommonPlayerEntity
{
    [Key] public int SkinPackId;
    [Key] public int SkinPackDetailId;
    public int Count;
}
