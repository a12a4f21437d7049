/*
 * Writes a player's match record to the character stream and reads it back into a copy's record.
 * The values are told apart by position alone, so SendNext and Refresh must keep the same order
 * and types. PlayerId and CurTeam are left out, since PlayerChara streams them itself.
 */
namespace Torvane0.Common;

/// <summary>A player's record in the character stream.</summary>
public static class IngamePlayerInfoExtension
{
    public static bool IsMe(this IngamePlayerInfo info) => info.PlayerId == PlayerDatas.PlayerEntity.OldPlayerId;

    public static void SendNext(this IngamePlayerInfo info, StateStream stream)
    {
        stream.SendNext(info.BlueFlagCount);
        stream.SendNext(info.TobrikBoxAppearCount);
        stream.SendNext(info.BigFlagCount);
        stream.SendNext(TorvaneExtension.ToCombinedText(info.GatePanelDic));
        stream.SendNext(TorvaneExtension.ToCombinedText(info.ValveDic));
        stream.SendNext(info.IsDravikFiveEscaped);
        stream.SendNext(info.PlayerName);
        stream.SendNext(info.IsNPC ? 1 : 0);
        stream.SendNext(info.SkinId);
    }

    /// <summary>
    /// Overwrites the given record in place. The dictionaries are replaced, not merged, so work
    /// that the text lacks is gone from the record.
    /// </summary>
    public static void Refresh(this IngamePlayerInfo info, StateStream stream)
    {
        info.BlueFlagCount = stream.ReceiveNextNonNull<int>();
        info.TobrikBoxAppearCount = stream.ReceiveNextNonNull<int>();
        info.BigFlagCount = stream.ReceiveNextNonNull<int>();
        info.GatePanelDic = TorvaneExtension.ToDictionary(stream.ReceiveNextNonNull<string>());
        info.ValveDic = TorvaneExtension.ToDictionary(stream.ReceiveNextNonNull<string>());
        info.IsDravikFiveEscaped = stream.ReceiveNextNonNull<bool>();
        info.PlayerName = stream.ReceiveNextNonNull<string>() ?? "";
        // Sent as 1 or 0, and any other number reads as false.
        info.IsNPC = stream.ReceiveNextNonNull<int>() == 1;
        info.SkinId = stream.ReceiveNextNonNull<int>();
    }
}
