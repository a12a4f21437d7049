namespace Torvane0.Jump;

/// <summary>A floor right across the course that catches a revived character.</summary>
public sealed class JumpRetryFloor : Component
{
    private const float Drop = 3;
    private const float OutOfTheCourse = -9999;

    protected override Node Layout() => Node.Create(new JumpFloor("Outgame/Jump/FloorRetry", JumpBlockFile.Width + 1));

    protected override void OnStart() => GameStatement.Follow(this, run =>
    {
        if (run.GameStatementType == GameStatementType.Title)
            Node.Position = new Vector3(0, JumpService.ReviveHeight > 0 ? JumpService.ReviveHeight - Drop : OutOfTheCourse, 0);
    });
}
