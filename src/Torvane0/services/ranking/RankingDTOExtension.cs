/*
 * Downloads the profile file of each ranking line, one after another in rank order, and builds the
 * list of profiles from them. ReadProfile picks the values out of a file by their position.
 */
namespace Torvane0.Database.Service;

/// <summary>Joins ranking lines with their players' profiles.</summary>
public static class RankingDTOExtension
{
    private const int ExpIndex = 0;
    private const int SkinIndex = 1;
    private const int LeaderIndex = 4;

    /// <summary>Players without a profile or with an unknown skin are left out, and the ranks close up.</summary>
    public static async Task<List<RankingProfileData>> FetchAndApplyRankingUserDatas(this List<RankingDto> list, RankingType type)
    {
        var kept = new List<RankingProfileData>();
        foreach (var line in list.OrderBy(line => line.Rank))
        {
            if (await WembricClient.DownloadParamDataAsync(line.RankingImageId) is not { } file)
                continue;

            // The rank counts the lines kept so far: when the second of three is dropped, the
            // third becomes 2.
            var profile = (line with { Rank = kept.Count + 1 }).ReadProfile(file);
            // The player's own line stays even with an unknown skin, though it too needs a file.
            if (line.RankingImageId == PlayerDatas.PlayerEntity.FixedRankingImageId || SkinService.GetSkin(profile.SkinId).id > 0)
                kept.Add(profile);
        }
        return kept;
    }

    public static RankingProfileData ReadProfile(this RankingDto line, JsonNode file)
    {
        string[] values = [.. file.Select(value => value.Get<string>())];
        return new(line) { Exp = At(ExpIndex, 0), SkinId = At(SkinIndex, 1), AttackBlueId = At(LeaderIndex, 1) };

        // A file that ends before the index yields the default, so one with two values gets leader
        // 1.
        int At(int index, int absent) => index < values.Length ? int.Parse(values[index]) : absent;
    }
}
