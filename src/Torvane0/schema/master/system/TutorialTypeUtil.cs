namespace Torvane0.Database;

/// <summary>Finds a tutorial by name.</summary>
public static class TutorialTypeUtil
{
    public static TutorialType ToTutorialType(string? text) => Enum.TryParse(text, out TutorialType type) ? type : TutorialType.Tutorial;
}
