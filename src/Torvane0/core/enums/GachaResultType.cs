namespace Torvane0.Database;

/// <summary>The outcome of a gacha step; only <see cref="Ok"/> is a success.</summary>
public enum GachaResultType
{
    ShortCoin = 0,
    ShortTicket = 1,
    ShortFlag = 2,
    ShortPiece = 3,
    GachaIdZero = 4,
    ShortTowerDailyPiece = 5,
    InvalidGachaPriceId = 6,
    FailedToConsumeVideo = 7,
    OutOfTermGather = 8,
    ShortBall = 9,
    RemainCountZero = 10,
    ShortGatherToken = 11,
    NoGatherGachaDetail = 12,
    InvalidGachaConsumeType = 13,
    NoBlueBallPickupDetail = 14,
    NoBlueBallNormalDetail = 15,
    ShortAttackGem = 16,
    NotPreparedVideoYet = 17,
    Ok = 18,
    End = 19,
}
