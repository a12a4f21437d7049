/*
 * Shows the present, best or total score of the run as a label that updates itself. Each label
 * follows the run's state, copies all three scores into Data, and lets Refresh pick the one for
 * its type. Records builds the two-line table that the title and result panels share.
 */
namespace Torvane0.Jump;

public enum JumpScoreLabelType
{
    Now,
    Best,
    Total,
}

public readonly record struct JumpScoreLabelData(
    int NowScore, int BestScore, int TotalScore, JumpScoreLabelType JumpScoreLabelType, bool CanYellow);

/// <summary>One of the three scores.</summary>
public sealed class JumpScoreLabel(JumpScoreLabelType type, float size) : Component
{
    private Label _text = null!;

    public ReactiveProperty<JumpScoreLabelData> Data { get; } = new();

    /// <summary>The best and the total score, a line each.</summary>
    public static Node Records() => Column(
        Record("Icons/Menu/Crown", JumpRewardRuleType.Best, JumpScoreLabelType.Best),
        Record("Icons/Menu/Ranking", JumpRewardRuleType.Total, JumpScoreLabelType.Total)).Gap(4);

    protected override Node Layout() => _text = Outlined("0", size).Named($"Score{type}");

    protected override void OnStart()
    {
        // Only the present score can turn yellow, and only during a new record.
        GameStatement.Follow(this, run => Data.Value = new(
            run.ThisGameScore, run.BestScore, run.TotalScore, type, CanYellow: type == JumpScoreLabelType.Now && run.IsNewRecord));
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static Node Record(string icon, JumpRewardRuleType rule, JumpScoreLabelType score) => Row(
        Icon(icon, 40), Line(rule.Title()).Tinted(Theme.Muted), Spring(),
        Node.Create(new JumpScoreLabel(score, Theme.TextLarge)), Line("m")).Gap(8).Tall(48);

    private void Refresh(JumpScoreLabelData data)
    {
        // Best and total never show less than the present score: at 130 with a best of 120, the
        // best label already reads 130.
        var text = data.JumpScoreLabelType switch
        {
            JumpScoreLabelType.Now => $"{data.NowScore}",
            JumpScoreLabelType.Best => $"{Math.Max(data.NowScore, data.BestScore)}",
            JumpScoreLabelType.Total => $"{Math.Max(data.NowScore, data.TotalScore)}",
            _ => "",
        };
        _text.Text = data.CanYellow ? text.Yellow() : text;
    }
}
