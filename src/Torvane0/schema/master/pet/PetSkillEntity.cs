namespace Torvane0.Database;

/// <summary>The skills a pet has at one level.</summary>
[Table("pet_skill")]
public sealed class PetSkillEntity : CommonUnlockEntity
{
    [Column("pet_id")] public int PetId { get; init; }
    [Column("lv")] public int Lv { get; init; }

    /// <summary>The three skill ids in this order (0 for none).</summary>
    public int[] SkillIds => field ??= [SkillId1, SkillId2, SkillId3];

    [Column("skill_id_1")] private int SkillId1 { get; init; }
    [Column("skill_id_2")] private int SkillId2 { get; init; }
    [Column("skill_id_3")] private int SkillId3 { get; init; }
}
