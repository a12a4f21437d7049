/*
 * Shows a wheel reward as a thumbnail whose own count is turned off, because the amount has a
 * separate label below it.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>One reward of the wheel, with its amount beneath it.</summary>
public sealed class SpinItem : Component
{
    private RewardThumbnail _rewardThumb = null!;
    private Label _textCount = null!;

    public void Init(int rewardType, int rewardValue)
    {
        _rewardThumb.InitWithMode((RewardType)rewardType, rewardValue, RewardThumbMode.OthersWithoutCount);
        _textCount.Text = $"x{rewardValue}";
        // Types with a parameter hold an id in the value, which must not read as an amount.
        _textCount.SetActive(!((RewardType)rewardType).HasParam());
    }

    protected override Node Layout() => Box(
        80, 80,
        _rewardThumb = Node.Create<RewardThumbnail>().Filling(),
        _textCount = Outlined().At(Anchor.Bottom, 0, -18));
}
