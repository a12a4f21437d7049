namespace Torvane0.Outgame;

/// <summary>What a ranked player's profile says. An empty <paramref name="ThumbPath"/> means that it has not been read yet.</summary>
public readonly record struct RankingUserMetaData(int SkinId, int Exp, int AttackBlueId, string? ThumbPath);

/// <summary>A line of a ranking. One that <paramref name="IsBlue"/> ranks a party of monsters.</summary>
public readonly record struct RankingCellData(
    RankingDto Dto, bool IsBlue, string ScoreDetailTitle, string ScoreDetailContent, RankingUserMetaData MetaData = default);

/// <summary>The list that a ranking's row stands in.</summary>
public interface IRankingCellDelegate
{
    void RaceRankingProfileCellViewTapped(RankingCellData data);

    void DownloadRankingDataCompleted(RankingCellData data);
}
