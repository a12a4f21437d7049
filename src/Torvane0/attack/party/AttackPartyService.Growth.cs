/*
 * Derives levels, attack rates and leader skill effects from the master tables. The static lookups
 * read the tables on each call, while GetLevelExpRangeInfo searches ranges that
 * InitLevelExpRangeList has to build beforehand. Missing rows mostly give 0 or an empty result
 * instead of an exception.
 */
namespace Torvane0.Database.Service;

partial class AttackPartyService
{
    private const int MaxRarity = 3;

    /// <summary>By rarity, the copy counts that each level covers.</summary>
    private readonly Dictionary<int, List<(int Level, int Low, int High)>> levelExpRangeDic = [];

    /// <summary>
    /// Takes the last row as the highest, so the table must be in ascending order; an empty table
    /// gives 1.
    /// </summary>
    public static int GetMaxLevel() => MasterDatas.List<AttackBlueLvEntity>().LastOrDefault()?.id ?? 1;

    /// <summary>The total of extra copies at which a level is left.</summary>
    public static int GetAttackBlueLvExp(int rarity, int level) =>
        MasterDatas.List<AttackBlueLvExpEntity>().Find(row => row.rarity == rarity && row.lv == level)?.exp ?? 0;

    /// <summary>A level without a row, such as that of a unit not owned, takes the last.</summary>
    public static BigInteger GetAttackRateValue(int level, int levelTypeId)
    {
        if (levelTypeId is < 1 or > 6)
            return ZeroWithError("GetAttackValue: levelTypeId is invalid");

        var levels = MasterDatas.List<AttackBlueLvEntity>();
        if ((levels.FindById(level) ?? levels.LastOrDefault()) is not { } row)
            return ZeroWithError($"GetAttackValue: entity is null: level={level}");

        // The check above leaves only 6 for the last arm. The columns hold text, which must be a
        // whole number for Parse to accept it.
        return BigInteger.Parse(levelTypeId switch
        {
            1 => row.attack_value_type_1,
            2 => row.attack_value_type_2,
            3 => row.attack_value_type_3,
            4 => row.attack_value_type_4,
            5 => row.attack_value_type_5,
            _ => row.attack_value_type_6,
        });
    }

    public static AttackLeaderSkillDatas GetLeaderSkillDatas(int leaderSkillId, int lv)
    {
        if (MasterDatas.List<AttackBlueLeaderSkillEntity>().FindById(leaderSkillId) is not { } skill)
            return new("", []);

        var first = SkillEffect(skill.skill_type_0, skill.detail_group_id_0, lv);
        var second = SkillEffect(skill.skill_type_1, skill.detail_group_id_1, lv);
        // Type 0 means no effect. Effects are packed to the front, so a skill with only its second
        // effect fills {param0} in the title, not {param1}.
        AttackLeaderSkillData[] effects = (skill.skill_type_0, skill.skill_type_1) switch
        {
            (0, 0) => [],
            (0, _) => [second],
            (_, 0) => [first],
            _ => [first, second],
        };
        var description = skill.title;
        for (var i = 0; i < effects.Length; i++)
            description = description.Replace($"{{param{i}}}", effects[i].SkillValue.ToReadableString());
        return new(description, effects);
    }

    /// <summary>
    /// Gives level 0 with an empty range when the rarity is unknown or the ranges are not built
    /// yet; TryEnhanceAttackBlue then leaves the unit as it is.
    /// </summary>
    public (int Level, int Low, int High) GetLevelExpRangeInfo(int rarity, int exp)
    {
        if (rarity is < 1 or > MaxRarity)
            Log.Error($"rarity:{rarity}はありえません");
        return levelExpRangeDic.GetValueOrDefault(rarity)?.Find(range => range.Low <= exp && exp <= range.High) ?? default;
    }

    private static AttackLeaderSkillData SkillEffect(int type, int groupId, int lv)
    {
        var detail = MasterDatas.List<AttackBlueLeaderSkillDetailEntity>().Find(row => row.detail_group_id == groupId && row.lv == lv);
        // An effect without a detail row for this level keeps its type but has the value 0.
        return new((AttackLeaderSkillType)type, lv, detail?.skill_value.ToBigInteger() ?? 0);
    }

    private static BigInteger ZeroWithError(string message)
    {
        Log.Error(message);
        return 0;
    }

    private void InitLevelExpRangeList()
    {
        for (var rarity = 1; rarity <= MaxRarity; rarity++)
        {
            var rows = MasterDatas.List<AttackBlueLvExpEntity>().FindAll(row => row.rarity == rarity);
            var ranges = levelExpRangeDic[rarity] = [];
            // Each row's exp is where the next level starts, so the rows must rise. Rows of 2, 5
            // and 10 for levels 1 to 3 give 0 to 1, 2 to 4, and 5 upwards: the last level has no
            // upper end, and its own exp is not used.
            for (var i = 0; i < rows.Count; i++)
                ranges.Add((rows[i].lv, i == 0 ? 0 : rows[i - 1].exp, i == rows.Count - 1 ? int.MaxValue : rows[i].exp - 1));
        }
    }
}
