namespace Torvane0.Database;

/// <summary>The name and tutorial of each race theme.</summary>
public static class RaceTypeExtension
{
    public static string Title(this RaceType type) => type == RaceType.Quellin ? "クエリンレース" : "ヴォルゲレース";

    public static TutorialType ToTutorialType(this RaceType type) => TutorialTypeUtil.ToTutorialType($"HowtoRace{type}");
}
