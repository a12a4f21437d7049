namespace Torvane0.Database.Service;

/// <summary>The pets and their skills.</summary>
public static partial class PetService
{
    // TODO(services): the current pet's value of a skill
    public static float GetCurPetSkillValue(SkillType skillType) => 0;
}
