/*
 * Joins the running term with its bingo, challenge and mission rows, and keeps the record of paid
 * lines. The master rows are fixed when Current builds the card, while the line marks are read
 * from player data on each access. StoreLines therefore shows at once in StoredLines and
 * HasAllLines.
 */
namespace Torvane0.Outgame;

/// <summary>The card of one bingo term.</summary>
public sealed record PopupBingoData(
    BingoTermEntity BingoTerm, BingoEntity Bingo, ChallengeEntity Challenge, ChallengeDetailEntity[] ChallengeDetails)
{
    /// <summary>Null between terms, or when the term's rows are incomplete.</summary>
    public static PopupBingoData? Current =>
        MasterDatas.FirstUnlocked<BingoTermEntity>() is { } term
        && MasterDatas.List<BingoEntity>().FindById(term.main_id) is { } bingo
        && MasterDatas.List<ChallengeEntity>().FindById(bingo.challenge_id) is { } challenge
            ? new(term, bingo, challenge, [.. ChallengeService.GetDetails(challenge)])
            : null;

    /// <summary>
    /// Takes the first parameter only, or 0 when the list is empty.
    /// </summary>
    public BingoRewardData LineReward => new(Bingo.reward_type_bingo_int, Bingo.reward_params_bingo.IntArray().FirstOrDefault());

    /// <summary>
    /// Carries only the first parameter, whereas the completion payout passes the whole list.
    /// </summary>
    public BingoRewardData CompleteReward => new(Bingo.reward_type_complete_int, Bingo.reward_params_complete.IntArray().FirstOrDefault());

    /// <summary>The lines that have been paid for.</summary>
    public BingoLineData[] StoredLines => [.. Enum.GetValues<BingoLineType>().Select(type =>
        new BingoLineData(type, PlayerDatas.List<PlayerBingoLineEntity>().Get(BingoTerm.id, (int)type).CanShowInt > 0))];

    public bool HasAllLines => StoredLines.All(line => line.CanShow);

    /// <summary>
    /// Writes both states: a line given with CanShow false loses its mark. Pass the state of the
    /// whole card, not just the new lines.
    /// </summary>
    public void StoreLines(IEnumerable<BingoLineData> lines)
    {
        foreach (var line in lines)
            PlayerDatas.GetOrAdd<PlayerBingoLineEntity>(BingoTerm.id, (int)line.BingoLineType).CanShowInt = line.CanShow ? 1 : 0;
    }
}
