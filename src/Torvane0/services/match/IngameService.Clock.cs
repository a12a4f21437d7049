namespace Torvane0.Database.Service;

partial class IngameService
{
    /// <summary>When play time began, in seconds of <see cref="MWUtil.Time.GetUtcNow"/>; 0 until the countdown has ended.</summary>
    public static double GameStartedAt { get; set; }

    public static double PastTime { get; set; }

    public static bool HasTimedUp => PastTime > CurMapEntity.TimeLimit;

    public static void UpdatePastTime() => PastTime = GetPastTime();

    /// <summary>Seconds of play, which every client measures from the master client's start. His clock may be a moment ahead.</summary>
    public static double GetPastTime()
    {
        if (!HasCompletedCountDown)
            return 0;

        var now = MWUtil.Time.GetUtcNow();
        if (GameStartedAt < 1)
            GameStartedAt = now;

        ShareStartTime();
        return Math.Max(now - GameStartedAt, 0);
    }

    private static void ShareStartTime()
    {
        if (Multiplayer.CurrentRoom is not { } room)
            return;

        // Also for a master who was away as the match began, or took over from the one who began it.
        if (room.GetGameStartTime() is > 0 and var shared)
            GameStartedAt = shared;
        else if (Multiplayer.IsMasterClient)
            room.SetGameStartTime(GameStartedAt);
    }
}
