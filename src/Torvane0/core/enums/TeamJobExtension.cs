/*
 * Names each team job for display, including None as not taking part; an undefined value throws
 * instead of giving an empty name.
 */
namespace Torvane0.Common.Enum;

/// <summary>Display names of team jobs.</summary>
public static class TeamJobExtension
{
    public static string Name(this TeamJob job) => job switch
    {
        TeamJob.Normal => "平民",
        TeamJob.Stronger => "強者",
        TeamJob.Expert => "名人",
        TeamJob.God => "神様",
        TeamJob.None => "非参加",
        _ => throw new ArgumentOutOfRangeException(nameof(job), job, null),
    };
}
