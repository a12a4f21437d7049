namespace Torvane0.Jump;

public enum GameStatementType
{
    Title,
    StartCountDown,
    Now,
    GameOverPreApplyRewards,
    GameOverDone,
}

/// <summary>
/// The state of a run of the jumping game. The best and total scores are those from before the run, and its end adds it to the total.
/// <paramref name="ReviveRemainCount"/> is below 0 when a revive would earn nothing.
/// </summary>
public readonly record struct GameStatementData(
    GameStatementType GameStatementType, int ThisGameScore, int BestScore, int TotalScore, bool IsNewRecord, int ReviveRemainCount)
{
    public bool IsOver => GameStatementType is GameStatementType.GameOverPreApplyRewards or GameStatementType.GameOverDone;
}
