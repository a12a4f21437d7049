namespace Torvane0.Jump;

/// <summary>A floor right across the course that catches a revived character for as long as nothing can hurt it.</summary>
public sealed class JumpRetryFloor : Component
{
    private const float Drop = 3;
    private const float OutOfTheCourse = -9999;

    protected override Node Layout() => Node.Create(new JumpFloor("Outgame/Jump/FloorRetry", JumpBlockFile.Width + 1));

    private static bool IsRevived => JumpService.ReviveHeight > 0;

    protected override void OnStart()
    {
        GameStatement.Follow(this, run =>
        {
            if (run.GameStatementType == GameStatementType.Title)
                Node.Position = new Vector3(0, IsRevived ? JumpService.ReviveHeight - Drop : OutOfTheCourse, 0);
        });

        // If it stayed, no fall could end the run.
        Scene.Find<JumpPlayer>()?.Data
            .Where(player => IsRevived && player is { CanDecreaseInvincibleRemainTime: true, InvincibleRemainTime: <= 0 })
            .Take(1).Subscribe(_ => GetComponent<JumpFloor>()!.Break()).AddTo(this);
    }
}
