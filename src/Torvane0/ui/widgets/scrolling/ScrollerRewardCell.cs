namespace Torvane0.UI;

/// <summary>A reward's line in a recycling list: its picture, its name and its amount.</summary>
public sealed class ScrollerRewardCell : ListCell
{
    public RewardThumbnail Thumbnail { get; private set; } = null!;
    public Label TextTitle { get; private set; } = null!;
    public Label TextNumber { get; private set; } = null!;

    /// <summary>For the list that made the cell to tell its kinds apart.</summary>
    public int Type { get; set; }

    protected override Node Layout() => ListRow(
        Thumbnail = Node.Create<RewardThumbnail>().Sized(80),
        TextTitle = Line().Aligned(Anchor.Left).Growing(),
        TextNumber = Outlined().Tinted(Theme.Amber));
}
