/*
 * Turns the result of a draw into a message for the player. Shortages, ended terms and video
 * problems read the same in every build, while faults in the master data go through DataFault,
 * which picks between a number and a readable text by build.
 */
namespace Torvane0.Common.Enum;

/// <summary>Why a draw could not be made, in the player's words.</summary>
public static class GachaResultTypeExtension
{
    /// <summary>
    /// Both piece shortages share one message. In a production build GachaIdZero reads "4", its
    /// enum value, so renumbering the enum changes what players see. End and undefined values give
    /// an empty string.
    /// </summary>
    public static string Description(this GachaResultType type) => type switch
    {
        GachaResultType.ShortCoin => "コインが足りません",
        GachaResultType.ShortTicket => "チケットが足りません",
        GachaResultType.ShortFlag => "青旗が足りません",
        GachaResultType.ShortPiece or GachaResultType.ShortTowerDailyPiece => "かけらが足りません",
        GachaResultType.GachaIdZero => DataFault(type, "ガチャIDが0です"),
        GachaResultType.InvalidGachaPriceId => DataFault(type, "ガチャ価格IDが不正です"),
        GachaResultType.FailedToConsumeVideo => "動画視聴に失敗しました",
        GachaResultType.OutOfTermGather => "開催期間が終了しました",
        GachaResultType.ShortBall => "青玉が足りません",
        GachaResultType.RemainCountZero => "残り回数が0です",
        GachaResultType.ShortGatherToken => "ガチャ通貨が足りません",
        GachaResultType.NoGatherGachaDetail => DataFault(type, "ガチャ詳細がありません"),
        GachaResultType.InvalidGachaConsumeType => DataFault(type, "ガチャ消費種別が不正です"),
        GachaResultType.NoBlueBallPickupDetail => DataFault(type, "青玉ピックアップ詳細がありません"),
        GachaResultType.NoBlueBallNormalDetail => DataFault(type, "青玉非ピックアップ詳細がありません"),
        GachaResultType.ShortAttackGem => "青ダイヤが足りません",
        GachaResultType.NotPreparedVideoYet => "広告準備中です",
        GachaResultType.Ok => "OK",
        _ => "",
    };

    /// <summary>Players get only the number of a fault in the master data.</summary>
    private static string DataFault(GachaResultType type, string text) => ApplicationExtension.IsPrd ? $"{(int)type}" : text;
}
