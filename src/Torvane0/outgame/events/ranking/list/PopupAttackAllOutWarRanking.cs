namespace Torvane0.Outgame.Popup;

/// <summary>The ranking of a limited all-out war.</summary>
public sealed class PopupAttackAllOutWarRanking : PopupGPRaceRanking
{
    public override void SetTextRank(int rank) => _textRank.Text = $"{RankingKit.Place(rank)}位";
}
