namespace Torvane0.Database;

/// <summary>Tells the featured pets of a lot group.</summary>
public static class PetGachaGroupEntityExtension
{
    public static bool IsPickUp(this PetGachaGroupEntity entity) => entity.pick_up == 1;
}
