namespace Torvane0.Csv;

public readonly record struct GatherBonusCsv(string Title, string Description);

/// <summary>The list of the skins that earn an event's bonus, with their rates.</summary>
public static class GatherBonusCsvService
{
    public static string[] GenerateCsvLines(IEnumerable<GatherBonusEntity> gatherBonuses) =>
        ["特攻", .. gatherBonuses.Select(Describe).Select(csv => $"{csv.Title},{csv.Description}")];

    private static GatherBonusCsv Describe(GatherBonusEntity bonus) =>
        new(SkinService.GetSkin(bonus.skin_id).Name, string.Join('→', bonus.rate_values.IntArray()));
}
