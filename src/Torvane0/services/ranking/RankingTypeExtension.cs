namespace Torvane0.Database.Service;

/// <summary>The current event and the look of each kind of ranking.</summary>
public static class RankingTypeExtension
{
    /// <summary>The ranking to show, which for the season is not the team battle that a match may count for.</summary>
    public static int GetShownEventId(this RankingType type) =>
        type == RankingType.Season ? EventGameService.GetNowSeason().id : type.GetNowEventId();

    /// <summary>Whoever has taken a side looks up the team battle while it runs, and everybody else the season.</summary>
    public static int GetOwnEventId(this RankingType type) =>
        EventGameService.GetNowPlayerEvent().TeamId > 0 ? type.GetNowEventId() : type.GetShownEventId();

    /// <summary>The score server's id of the ranking that a match counts for; 0 while none runs.</summary>
    public static int GetNowEventId(this RankingType type) => type switch
    {
        RankingType.Season => EventGameService.GetNowEventId(),
        RankingType.DravikFive => EventGameService.GetNowDravikFiveEvent()?.RankingId ?? 0,
        RankingType.Total => WembricData.TotalRankingId,
        RankingType.RaceGP => RaceService.RankingIdOf(SpecialEventType.RaceGP),
        _ => 0,
    };

    public static string BannerPath(this RankingType type) => $"{ResourcesData.PathTextures}{DirectoryType.Outgame}/" + type switch
    {
        RankingType.DravikFive => "Ranking/headerDravikFive",
        RankingType.Total => "Ranking/headerTotal",
        _ => "GatiBattle/headerRandom",
    };

    /// <summary>Whether the list leaves out players without a valid profile. No ranking does at present.</summary>
    public static bool IsFiltered(this RankingType type) => false;
}
