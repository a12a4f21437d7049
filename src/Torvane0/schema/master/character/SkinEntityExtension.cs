namespace Torvane0.Database;

/// <summary>Who may wear a skin, and its stars.</summary>
public static class SkinEntityExtension
{
    /// <summary>Ids this short are placeholders in the table and name no player.</summary>
    private const int PlaceholderIdLength = 2;

    public static bool IsAbleToUse(this SkinEntity? skin, string? playerId) =>
        skin is null || skin.PlayerId.Length <= PlaceholderIdLength || skin.PlayerId == playerId;

    public static string GetRarityStr(int rarity) => new('★', Math.Max(rarity, 0));

    public static string GetRarityStr(this SkinEntity skin) => GetRarityStr(skin.Rarity);
}
