namespace Torvane0.Database;

/// <summary>The game of a high-low gacha, and what a streak in it is worth.</summary>
public static class HighLowTermExtension
{
    public static HighLowEntity? HighLow(this GachaTermEntity? term) =>
        MasterDatas.List<HighLowEntity>().Find(game => game.gacha_term_id == term?.id);

    /// <summary>The draws that the player's best streak is worth.</summary>
    public static int HighLowDrawCount(this GachaTermEntity term)
    {
        var counts = term.HighLow()?.gacha_counts.IntArray() ?? [];
        var score = PlayerDatas.List<PlayerHighLowGachaEntity>().Get(term.id).HighScore;
        return score >= 0 && score < counts.Length ? counts[score] : counts.LastOrDefault();
    }
}
