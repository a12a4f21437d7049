namespace Torvane0.Database.Service;

partial class IngameService
{
    /// <summary>When play time began, in seconds of <see cref="MWUtil.Time.GetUtcNow"/>; 0 until the countdown has ended.</summary>
    public static double GameStartedAt { get; set; }

    public static double PastTime { get; set; }

    public static bool HasTimedUp => PastTime > CurMapEntity.TimeLimit;

    public static void UpdatePastTime() => PastTime = GetPastTime();

    /// <summary>Seconds of play, which every client measures from the master client's start.</summary>
    public static double GetPastTime()
    {
        if (!HasCompletedCountDown)
            return 0;

        var now = MWUtil.Time.GetUtcNow();
        if (GameStartedAt < 1)
            GameStartedAt = now;

        ShareStartTime();
        return now - GameStartedAt;
    }

    private static void ShareStartTime()
    {
        if (Multiplayer.CurrentRoom is not { } room)
            return;

        double shared = room.GetGameStartTime();
        if (Multiplayer.IsMasterClient)
        {
            if (shared < 1)
                room.SetGameStartTime(GameStartedAt);
        }
        else if (shared > 0)
        {
            GameStartedAt = shared;
        }
    }
}
