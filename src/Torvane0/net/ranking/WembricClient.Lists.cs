namespace Torvane0.Net;

partial class WembricClient
{
    /// <summary>An enciphered team score starts with this many characters of padding.</summary>
    private const int TeamScorePadding = 2;

    /// <summary>The places <paramref name="min"/> to <paramref name="max"/> of the personal ranking.</summary>
    public static async Task<(RankAPIResult Result, List<RankingDto> Lines)> FetchRankingListAsync(
        int eventId, int min, int max, RankingMode mode, string myRankingImageId, CancellationToken cancellation = default)
    {
        if (IsSkipping)
        {
            var placeholder = new RankingDto(eventId, 99, "Dummy", 6000, false, myRankingImageId, mode, ZurezovRankingType.Personal)
            {
                Pn = 3000,
            };
            return (RankAPIResult.Success, ApplicationExtension.IsPrd ? [] : [placeholder, placeholder, placeholder]);
        }

        await DebugWaitAsync(cancellation);
        return await FetchPageAsync(WembricData.ApiRankGetRankList, eventId, min, max, line =>
        {
            // A rename sends the name uncleaned, so only the last hyphen is sure to be the one before the profile id.
            var text = line["name"].Get<string>();
            var hyphen = text.LastIndexOf('-');
            var (name, imageId) = hyphen < 0 ? (text, "") : (text[..hyphen], text[(hyphen + 1)..]);
            long.TryParse(line["score"].Get<string>(), out var score);
            var isSelf = imageId == myRankingImageId;
            return new RankingDto(eventId, RankOf(line), name, score, isSelf, imageId, mode, ZurezovRankingType.Personal);
        });
    }

    public static Task<(RankAPIResult Result, List<RankingDto> Lines)> FetchTeamRankingListAsync(
        int eventId, string userId, int myTeamId, int min, int max, int rank, CancellationToken cancellation = default) =>
        FetchPageAsync(WembricData.ApiRankTeamGetRankList, eventId, min, max, line =>
        {
            // A team key ends in the event id and the team id; a service id may stand before them.
            var key = line["tmevx"].Get<string>();
            var isSelf = $"-{key}".EndsWith($"-{eventId}-{myTeamId}", StringComparison.Ordinal);
            double.TryParse(Decipher(line["tsr"])[TeamScorePadding..], out var score);
            return new RankingDto(eventId, RankOf(line), key, score, isSelf, "", RankingMode.Top, ZurezovRankingType.Team);
        });

    private static async Task<(RankAPIResult Result, List<RankingDto> Lines)> FetchPageAsync(
        string path, int eventId, int min, int max, Func<JsonNode, RankingDto> readLine)
    {
        var (result, reply) = await GetAsync(path, eventId, $"min={min}&max={max}");
        return (result, reply is null ? [] : [.. reply["ranking"].Select(readLine)]);
    }

    private static int RankOf(JsonNode line) => (int)line["rank"].Get<long>();
}
