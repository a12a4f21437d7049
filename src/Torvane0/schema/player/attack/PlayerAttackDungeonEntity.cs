namespace Torvane0.Database;

/// <summary>A dungeon: clears today, last entry, highest level cleared, current and highest wave, training flag, tickets held.</summary>
public sealed class PlayerAttackDungeonEntity : CommonPlayerEntity
{
    [Key] public int DungeonId;
    public int TodayClearCount;

    /// <summary>Time of the last entry; the column keeps this name although no clear stamps it.</summary>
    public long LastClearedAt;

    public int MaxCleardLv;
    public int WaveId = 1;
    public int MaxWaveId = 1;
    public int IsTrainingNowInt;
    public int TicketCount;

    public bool IsTrainingNow { get => IsTrainingNowInt == 1; set => IsTrainingNowInt = value ? 1 : 0; }
}
