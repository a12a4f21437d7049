namespace Torvane0.Database;

/// <summary>One row per pet met.</summary>
[Table("player_pet_entity")]
public sealed class PlayerPetEntity : CommonPlayerEntity
{
    [Column("pet_id"), Key] public int PetId;

    /// <summary>The pet is owned.</summary>
    [Column("opened")] public bool IsOpen;

    /// <summary>Experience of the pet.</summary>
    [Column("exp")] public int Exp;

    [Column("favorite")] public bool IsFavorite;

    public PlayerPetEntity() { }

    public PlayerPetEntity(int petId) => PetId = petId;
}
