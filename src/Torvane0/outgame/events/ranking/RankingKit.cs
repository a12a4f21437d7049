namespace Torvane0.Outgame;

/// <summary>The pieces and texts that the ranking views share.</summary>
internal static class RankingKit
{
    /// <summary>A list with fewer rows than this has the empty podium under them.</summary>
    public const int PodiumPlaces = 3;

    /// <summary>Whether a list is missing. Where no ranking runs, it is only empty.</summary>
    public static bool HasFailed(this RankAPIResult result) => result is not (RankAPIResult.Success or RankAPIResult.InvalidEventID);

    /// <summary>A list whose reply cannot be read is missing, too.</summary>
    public static async Task<(RankAPIResult Result, List<RankingDto> Lines)> OrFailure(
        this Task<(RankAPIResult Result, List<RankingDto> Lines)> fetch)
    {
        fetch.Forget();
        await Task.WhenAny(fetch);
        return fetch.IsCompletedSuccessfully ? await fetch : (RankAPIResult.NetworkClientException, []);
    }

    public static string Place(int rank) => rank < 1 ? "-" : $"{rank}";

    public static string Term(this CommonUnlockEntity row, TimeFormatType format = TimeFormatType.Full) =>
        MWUtil.Time.ConvertDateToString(row.StartDate, row.EndDate, format);

    public static string PlatePath(this PlayerEventEntity row) => DravikFiveService.PlayerRank(row.Rank, row.Pn).IconPath();

    /// <summary>Opens the skin that a ranked player wears, once it is known.</summary>
    public static void ShowSkin(this RankingUserMetaData profile)
    {
        if (profile.SkinId > 0 && SkinService.GetSkin(profile.SkinId) is { id: > 0 } skin)
            BasePopup.Open<PopupMaskList>()?.Init(skin, PopupMaskListThumbMode.HumanViewOnlyAndTappedSkin);
    }

    /// <summary>What a list shows in place of rows.</summary>
    public static Node Vacancy(string text) =>
        Column(Picture("Textures/Outgame/Ranking/Podium", 240, 160), Line(text).Tinted(Theme.Muted)).Gap(8).Padded(0, Theme.Gap).Hidden();

    /// <summary>What a list shows when it could not be fetched.</summary>
    public static Node Failure() => Line(GlobalWord.FailNetworkConnectWord).Tinted(Theme.Muted).Node.Hidden();
}
