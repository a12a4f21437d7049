/*
 * Follows the run's best score and sets its line at that height.
 */
namespace Torvane0.Jump;

public readonly record struct JumpHighScoreData(int HighScore);

/// <summary>A line across the course at the height of the best score.</summary>
public sealed class JumpHighScore : Component
{
    public ReactiveProperty<JumpHighScoreData> Data { get; } = new();

    protected override Node Layout() => SideView.Piece("Outgame/Jump/BestLine", SideViewOrder.Decoration);

    protected override void OnStart()
    {
        GameStatement.Follow(this, run => Data.Value = new(run.BestScore));
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(JumpHighScoreData data)
    {
        // Without a best score there is nothing to mark, so the line stays hidden.
        SetActive(data.HighScore > 0);
        // Score and world height share one scale: a best of 120 puts the line at Y 120.
        Node.Position = Node.Position with { Y = data.HighScore };
    }
}
