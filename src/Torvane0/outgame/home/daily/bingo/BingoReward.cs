/*
 * Shows a caption beside the thumbnail of one reward, redrawn whenever Data changes.
 */
namespace Torvane0.Outgame;

public readonly record struct BingoRewardData(int RewardTypeInt, int RewardValue);

/// <summary>What a line, or the whole card, pays.</summary>
public sealed class BingoReward(string caption) : Component
{
    private RewardThumbnail _rewardThumb = null!;

    public ReactiveProperty<BingoRewardData> Data { get; } = new();

    protected override Node Layout() => ListRow(
        Outlined(caption).Tinted(Theme.Amber).Growing(),
        _rewardThumb = Node.Create<RewardThumbnail>().Sized(72)).Gap(4).Padded(12, 8);

    /// <summary>
    /// Data starts with type 0, which is skipped so that the thumbnail is not set up without a
    /// reward. A later 0 leaves the previous thumbnail in place.
    /// </summary>
    protected override void OnCreate() => Data.Where(data => data.RewardTypeInt > 0)
        .Subscribe(data => _rewardThumb.InitWithMode((RewardType)data.RewardTypeInt, data.RewardValue, RewardThumbMode.Others)).AddTo(this);
}
