namespace Torvane0.Database;

/// <summary>The tuning of a tapping gacha, which has defaults where its term has no row.</summary>
public static class ConsecutiveTapTermExtension
{
    public const int DefaultMaxScore = 444;

    private const int DefaultMinScore = 44;

    public static ConsecutiveTapGachaParamEntity? TapParam(this GachaTermEntity? term) =>
        MasterDatas.List<ConsecutiveTapGachaParamEntity>().Find(row => row.gacha_term_id == term?.id);

    public static int MaxTapScore(this ConsecutiveTapGachaParamEntity? param) => param?.max_score ?? DefaultMaxScore;

    /// <summary>The draws that the player's best score is worth.</summary>
    public static int TapDrawCount(this GachaTermEntity term)
    {
        var param = term.TapParam();
        return ConsecutiveTapService.GetCurrentPlayerData(term.id).GetItemCount(param?.min_score ?? DefaultMinScore, param.MaxTapScore());
    }
}
