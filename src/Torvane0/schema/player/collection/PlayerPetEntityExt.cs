namespace Torvane0.Database;

/// <summary>Tells the pet that the player takes along.</summary>
public static class PlayerPetEntityExt
{
    public static bool IsUsingNow(this PlayerPetEntity entity) => entity.PetId > 0 && PlayerDatas.PlayerEntity.CurPetId == entity.PetId;
}
