namespace Torvane0.Outgame;

/// <summary>The heap of capsules, which rises from <paramref name="bottom"/> with the tap count.</summary>
public sealed class ConsecutiveTapMovingGround(Node bottom) : Component
{
    private Vector2 _goal;
    private float _yValue;

    /// <summary>The count at which it stops rising.</summary>
    public float MaxScore { get; set; } = ConsecutiveTapTermExtension.DefaultMaxScore;

    protected override void OnCreate() => _goal = Node.AnchoredPosition;

    protected override void OnUpdate()
    {
        var risen = Math.Min(ConsecutiveTapService.TapCount / Math.Max(MaxScore, 1), 1);
        _yValue = (bottom.AnchoredPosition.Y - _goal.Y) * (1 - risen);
        Node.AnchoredPosition = new Vector2(0, _yValue);
    }
}
