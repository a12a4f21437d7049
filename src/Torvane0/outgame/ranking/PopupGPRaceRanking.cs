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
    string ImagePath = "");

/// <summary>The ranking of a grand prix.</summary>
public class PopupGPRaceRanking : BasePopup, IPopupRaceGp
{
    public PopupGPRaceRankingData Data { get; set; }

    // TODO(ranking): the list of the best racers, and the rank rewards
    protected override Node Layout() => Dialog(_Title = Heading(), _Description = Paragraph(), [_NoButton = QuietButton()]);

    protected override void OnStart()
    {
        base.OnStart();
        _Title.Text = Data.Title;
        _Description.Text = $"現在順位 {(Data.Rank > 0 ? Data.Rank : "-")}位\n{Data.ScoreDetail}";
    }
}
