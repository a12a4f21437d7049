/*
 * Builds a picture's path from its type and the unlocked season's resource_id, read anew on each
 * call.
 */
namespace Torvane0.Run.Outgame;

public enum RunImageType
{
    BonusButton,
    BonusIcon,
    Token,
}

/// <summary>Where the running season's pictures are.</summary>
public static class RunImageTypeExtension
{
    public const string RunHome = "Textures/Outgame/Run/";

    public static string Path(this RunImageType type)
    {
        var folder = type switch { RunImageType.BonusButton => "bonus_button/", RunImageType.BonusIcon => "bonus_icon/", _ => "token/" };
        // Token with resource_id 7 ends in token/007; without a season it ends in token/000.
        return $"{RunHome}{folder}{MasterDatas.FirstUnlocked<RunEntity>()?.resource_id ?? 0:000}";
    }
}
