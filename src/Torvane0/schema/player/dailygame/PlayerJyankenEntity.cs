namespace Torvane0.Database;

/// <summary>A rock-paper-scissors game: last play, current run of wins, best run.</summary>
public sealed class PlayerJyankenEntity : CommonPlayerEntity
{
    [Key] public int JyankenId;
    public long LastPlayedAt;
    public int Progress;
    public int MaxProgress;
}
