/*
 * Shows one result as icon, term, rank and score. PopupRankHistory makes the cells hidden, and
 * Show reveals a cell only after filling it, so one without a result stays out of sight.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The player's result in one ended ranking.</summary>
public sealed class PopupRankHistoryCell : Component
{
    private Image _iconRank = null!;
    private Label _textDate = null!;
    private Label _textRank = null!;
    private Label _textScore = null!;

    /// <summary>
    /// The caller chooses the icon, since a season's row has a title and an escape's row a plate.
    /// </summary>
    public void Show(PlayerEventEntity row, CommonUnlockEntity term, string icon)
    {
        _iconRank.SetTextureByPath(icon);
        _textDate.Text = term.Term(TimeFormatType.YearMonthDay);
        _textRank.Text = $"{row.Rank}位";
        _textScore.Text = $"{row.GetScore()}Pt";
        SetActive(true);
    }

    protected override Node Layout() => ListRow(
        _iconRank = Icon(size: 72).Named("IconRank"),
        Column(_textDate = Caption().Named("Text_Date"), _textRank = GoldText(size: Theme.TextTitle).Named("Text_Rank"))
            .Gap(0).Aligned(Anchor.Left).Growing(),
        _textScore = Outlined().Named("Text_Score"));
}
