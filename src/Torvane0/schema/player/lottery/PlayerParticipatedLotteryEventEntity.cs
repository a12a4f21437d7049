namespace Torvane0.Database;

/// <summary>A lottery event the player took part in and whether its winners were announced to the player.</summary>
public sealed class PlayerParticipatedLotteryEventEntity : CommonPlayerEntity
{
    [Key] public int ParticipatedLotteryEventId;
    public int LotteryEventId;
    public bool IsAnnouncedWinning;
}
