namespace Torvane0.Extension.TaskChallengeExtension;

/// <summary>Classifies mission tasks.</summary>
public static class TaskChallengeExtension
{
    /// <summary>Whether the task counts other completed missions.</summary>
    public static bool IsTypeOfCompletedCount(this TaskChallenge task) =>
        task is TaskChallenge.CompDaily or TaskChallenge.CompSeason or TaskChallenge.CompSpecial1 or TaskChallenge.CompSpecial2;

    /// <summary>Whether the task keeps no progress value of its own.</summary>
    public static bool NotHaveProgressRaw(this TaskChallenge task) =>
        task.IsTypeOfCompletedCount() || task is TaskChallenge.CompleteTower or TaskChallenge.CompAllIp2Detail;
}
