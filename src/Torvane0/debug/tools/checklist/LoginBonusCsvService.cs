namespace Torvane0.Csv;

/// <summary>The list of a login bonus's days.</summary>
public static class LoginBonusCsvService
{
    public static string Heading(LoginBonusEntity bonus) => $"{LoginBonusService.GetCurLoginDetail(bonus).Title} {Checklist.Term(bonus)}";

    public static string[] GenerateCsvLines(LoginBonusEntity loginBonus) =>
    [
        $"ログインボーナス {Heading(loginBonus)}",
        .. LoginBonusService.GetLoginBonusDetailList(loginBonus.id)
            .Select(day => $"・{day.LoginDayIndex}日目: {Checklist.Reward(day.RewardType, day.Value)}"),
    ];
}
