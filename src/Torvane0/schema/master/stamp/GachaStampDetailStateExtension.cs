namespace Torvane0.Database;

/// <summary>Places a stamp cell before, at or after the player's progress.</summary>
public static class GachaStampDetailStateExtension
{
    public static GachaStampDetailState Get(int index, PlayerGachaStampEntity playerData) => index.CompareTo(playerData.Progress) switch
    {
        < 0 => GachaStampDetailState.Received,
        0 => GachaStampDetailState.ReadyToReceive,
        _ => GachaStampDetailState.NotReceived,
    };
}
