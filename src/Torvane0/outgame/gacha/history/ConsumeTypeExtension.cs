/*
 * Gives the display name of a way to pay for a draw. Kinds that are also a reward borrow the
 * reward's title, and the others have a fixed text.
 */
namespace Torvane0.Outgame;

/// <summary>Names the ways of paying for a draw.</summary>
public static class ConsumeTypeExtension
{
    /// <summary>
    /// Returns null for a kind that is not listed, so the caller has to decide what to show then.
    /// </summary>
    public static string? ObtainName(this GachaConsumeType type) => type switch
    {
        GachaConsumeType.Coin or GachaConsumeType.BlueBall or GachaConsumeType.Piece or GachaConsumeType.TowerDailyPiece
            or GachaConsumeType.GatherToken => RewardSentenceUtil.Title(type.ToRewardType()),
        GachaConsumeType.Ticket => "チケット",
        GachaConsumeType.Purchase => "有料",
        GachaConsumeType.BlueFlag => "青旗",
        GachaConsumeType.TowerDailyVideo => "曜日動画",
        GachaConsumeType.GatherVideo => "イベント無料",
        GachaConsumeType.AdditionalVideo => "追加動画",
        GachaConsumeType.InfiniteGachaVideo => "引き放題動画",
        GachaConsumeType.AttackGem => "青ダイヤ",
        GachaConsumeType.AttackVideo => "進撃動画",
        _ => null,
    };
}
