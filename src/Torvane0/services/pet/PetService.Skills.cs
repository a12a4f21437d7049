namespace Torvane0.Database.Service;

partial class PetService
{
    private const int SkillSlots = 3;

    private static readonly SkillEntity NoSkill = new();
    private static readonly List<SkillEntity> _skills = [];

    public static SkillEntity GetSkill(int skillIndex, PlayerPetEntity playerData) =>
        GetSkill(skillIndex, playerData.PetId, Pet(playerData.PetId).GetLv(playerData.Exp));

    /// <summary>A blank skill for an empty slot.</summary>
    public static SkillEntity GetSkill(int skillIndex, int petId, int petLv)
    {
        if (skillIndex is < 0 or >= SkillSlots)
            return NoSkill;

        foreach (var row in MasterDatas.List<PetSkillEntity>())
        {
            if (row.PetId != petId || row.Lv != petLv)
                continue;

            var skill = MasterDatas.List<SkillEntity>().FindById(row.SkillIds[skillIndex]);
            return MasterDatas.IsUnlock(skill) ? skill : NoSkill;
        }

        return NoSkill;
    }

    /// <inheritdoc cref="GetPetSkills(int, int)"/>
    public static List<SkillEntity> GetPetSkills(int petId) => GetPetSkills(petId, GetLv(petId));

    /// <summary>The three skills, in a list that the next call refills: read it at once.</summary>
    public static List<SkillEntity> GetPetSkills(int petId, int petLv)
    {
        _skills.Clear();
        for (var slot = 0; slot < SkillSlots; slot++)
            _skills.Add(GetSkill(slot, petId, petLv));
        return _skills;
    }

    public static float GetPetSkillValue(int petId, SkillType skillType) => petId < 1 ? 0 : SkillValue(petId, GetLv(petId), skillType);

    public static float GetCurPetSkillValue(SkillType skillType) => GetPetSkillValue(CurPetId, skillType);

    public static float GetAdditionalTreasureTime(int petId, int petLv, PassiveStatusType status) =>
        SkillValue(petId, petLv, status.ToSkillType());

    /// <summary>A pet raises the rate of a treasure, but never makes one appear where it cannot.</summary>
    public static float GetAdditionalTreasureRate(float sourceRate, TreasureType treasureType) =>
        sourceRate <= 0 ? 0 : GetPetSkills(CurPetId).Where(skill => skill.IsSkillMatchTreasureType(treasureType)).Sum(skill => skill.Param);

    /// <summary>Now, moved back by the seconds that the current pet takes off the wait.</summary>
    public static double CalcLastStartedTreasureSearchIntervalAt() => MWUtil.Time.GetNow() - GetCurPetSkillValue(SkillType.treasure_search);

    private static float SkillValue(int petId, int petLv, SkillType type)
    {
        foreach (var skill in GetPetSkills(petId, petLv))
        {
            if (skill.SkillType == type)
                return skill.Param;
        }

        return 0;
    }
}
