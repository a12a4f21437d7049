/*
 * Numbers the ways to pay for a draw from 0 to 14: currencies, tickets, videos, a purchase or no
 * cost.
 */
namespace Torvane0.Database;

/// <summary>What a gacha draw is paid with.</summary>
public enum GachaConsumeType
{
    Coin = 0,
    Ticket = 1,
    Purchase = 2,
    BlueBall = 3,
    BlueFlag = 4,
    Piece = 5,
    TowerDailyPiece = 6,
    TowerDailyVideo = 7,
    GatherToken = 8,
    GatherVideo = 9,
    AdditionalVideo = 10,
    NoCost = 11,
    InfiniteGachaVideo = 12,
    AttackGem = 13,
    AttackVideo = 14,
}
