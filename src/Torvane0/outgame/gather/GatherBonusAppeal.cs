namespace Torvane0.Outgame;

/// <summary>A tag with a gather event's bonus.</summary>
public sealed class GatherBonusAppeal : Component
{
    private Label _text = null!;

    public void RefreshPercentage(int percentage) => _text.Text = $"+{percentage}%";

    protected override Node Layout() => Chip(_text = Outlined(size: Theme.TextSmall), Theme.Teal);
}
