namespace Torvane0.Database;

/// <summary>Relates the ways of paying for a draw to rewards.</summary>
public static class GachaConsumeTypeExtension
{
    /// <summary>The reward whose icon stands for the cost.</summary>
    public static RewardType ToRewardType(this GachaConsumeType type) => type switch
    {
        GachaConsumeType.Coin or GachaConsumeType.Ticket or GachaConsumeType.Purchase or GachaConsumeType.AdditionalVideo
            or GachaConsumeType.NoCost or GachaConsumeType.InfiniteGachaVideo => RewardType.Coin,
        GachaConsumeType.BlueBall => RewardType.Ball,
        GachaConsumeType.BlueFlag => RewardType.BlueFlag,
        GachaConsumeType.Piece => RewardType.Piece,
        GachaConsumeType.TowerDailyPiece => RewardType.TowerDailyPiece,
        GachaConsumeType.TowerDailyVideo => RewardType.TowerDailyTicket,
        GachaConsumeType.GatherToken or GachaConsumeType.GatherVideo => RewardType.GatherToken,
        GachaConsumeType.AttackGem => RewardType.AttackGem,
        _ => RewardType.None,
    };
}
