namespace Torvane0.Database;

partial class PlayerDatas
{
    /// <summary>Credits progress to every open mission of a task and answers how many rows were credited.</summary>
    public static int AddChallengeProgress(TaskChallenge task, int progress, bool isSet = false) =>
        AddChallengeProgress(task, 0, progress, isSet);

    /// <inheritdoc cref="AddChallengeProgress(TaskChallenge, int, bool)"/>
    public static int AddChallengeProgress(TaskChallenge task, int targetParam, int progress, bool isSet = false) =>
        0; // TODO(services): credit the missions
}
