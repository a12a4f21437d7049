/*
 * Draws the player's emblem in a ranking and, for a season, his share of the field. The owner
 * passes in both labels, and Refresh fills the image and the percent label that Layout has made.
 */
namespace Torvane0.Outgame;

/// <summary>The player's emblem in a ranking and, in a season, the share of players that he is among.</summary>
public sealed class RankingDetailContent(Label title, Label note) : Component
{
    private const int SmallField = 999;

    private Image _imageIcon = null!;
    private Label _textPercent = null!;

    /// <summary>
    /// Rank 25 of 200 gives 12.5. Rank 1 among at most 999 players is fixed at 0.1; otherwise no
    /// rank, or a rank not below the player count, gives 100.0.
    /// </summary>
    public static string Share(int rank, int players) =>
        rank == 1 && players <= SmallField ? "0.1" : rank > 0 && rank < players ? $"{100f * rank / players:f1}" : "100.0";

    public void Refresh(RankingType type, int eventId)
    {
        var row = PlayerDatas.List<PlayerEventEntity>().Get(eventId);
        _imageIcon.SetTextureByPath(type == RankingType.DravikFive ? row.PlatePath() : row.GetRankTitle().TexturePath());
        _textPercent.SetActive(type == RankingType.Season);
        _textPercent.Text = $"現在の順位：上位 {Share(row.Rank, row.Pn)}%";
    }

    protected override Node Layout() => Card(Row(
        Showcase(_imageIcon = Icon(size: 112), 152),
        Column(title, note, _textPercent = Outlined().Tinted(Theme.Amber)).Gap(4).Growing())).Padded(20, 12);
}
