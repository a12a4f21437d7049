namespace Torvane0.Outgame.Popup;

/// <summary>Which ranking to show, and where the player stands in it.</summary>
public readonly record struct PopupGPRaceRankingData(
    string Title,
    int RankingId,
    int Rank,
    string ScoreDetail,
    DateTime StartDateTime,
    DateTime EndDateTime,
    int RewardGroupId,
    string ScoreDetailTitle,
    bool IsBlue = false,
    string ImagePath = "",
    List<RankingCellData>? RankingProfileCellDatas = null);
