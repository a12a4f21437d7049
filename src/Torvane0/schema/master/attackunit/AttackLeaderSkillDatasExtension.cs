namespace Torvane0.Database;

/// <summary>Looks up an effect of a leader skill.</summary>
public static class AttackLeaderSkillDatasExtension
{
    /// <summary>The value of the first effect of that type; 0 when there is none.</summary>
    public static BigInteger SkillValue(this AttackLeaderSkillData[]? datas, AttackLeaderSkillType skillType) =>
        datas?.FirstOrDefault(data => data.SkillType == skillType).SkillValue ?? BigInteger.Zero;
}
