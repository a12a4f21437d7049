namespace Torvane0.Csv;

public readonly record struct ChallengeCsv(string Title, string Term, ChallengeDetailCsv[] Lines);

public readonly record struct ChallengeDetailCsv(int Index, string TaskTitle, string RewardTitle);

/// <summary>The checklist of a mission sheet.</summary>
public static class ChallengeCsvService
{
    public static string[] GenerateCsvLines(IEnumerable<ChallengeEntity> challenges) => [.. challenges.SelectMany(GenerateCsvLines)];

    public static string[] GenerateCsvLines(ChallengeEntity challenge) => new ChallengeCsv(
        challenge.Title,
        Checklist.Term(challenge, TimeFormatType.YearMonthDayHourMinute),
        [.. ChallengeService.GetDetails(challenge).Select(Describe)]).ToCsv();

    private static ChallengeDetailCsv Describe(ChallengeDetailEntity mission, int position) => new(
        position + 1, mission.Task.AltTitle(mission.Goal, mission.TaskParams()), Checklist.Reward(mission.RewardType, mission.RewardValue));
}
