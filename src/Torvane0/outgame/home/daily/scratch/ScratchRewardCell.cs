/*
 * Shows one prize with its rank, picture and sentence, and reports taps on real presents. The
 * owner sets Delegate and Data; Refresh then fills the row and decides whether it can be tapped.
 * Both buttons lead to OnTap, which hands the prize to the delegate.
 */
namespace Torvane0.Outgame;

public interface IScratchRewardCellDelegate
{
    void ScratchRewardCellTapped(ScratchRewardCellData data);
}

/// <summary>One prize in the list. A real present also shows its stock and opens its details.</summary>
[Prefab(PrefabsType.ScratchRewardCell)]
public sealed class ScratchRewardCell : Component
{
    private Label _textTitle = null!;
    private Label _textProgress = null!;
    private Button _button = null!;
    private Button _buttonHelp = null!;
    private ImageRefresher _rankImage = null!;
    private RewardThumbnail _rewardThumbnail = null!;

    public IScratchRewardCellDelegate? Delegate { get; set; }

    public ReactiveProperty<ScratchRewardCellData?> Data { get; } = new();

    /// <summary>
    /// Both buttons start hidden, so the row cannot be tapped before Refresh has seen a real
    /// present.
    /// </summary>
    protected override Node Layout() => ListRow(
        _button = Tappable(FullScreen()).Hidden(),
        _rankImage = Node.Create<ImageRefresher>().Sized(60),
        _rewardThumbnail = Node.Create<RewardThumbnail>().Sized(68),
        _textTitle = Line().Aligned(Anchor.Left).Growing(),
        _textProgress = Outlined().Tinted(Theme.Amber),
        _buttonHelp = IconButton("Help", size: Theme.TouchSize).Hidden()).Gap(12).Padded(12, 6).Tall(80);

    protected override void OnCreate()
    {
        _button.OnClick.RefreshListenerWithSE(OnTap);
        _buttonHelp.OnClick.RefreshListenerWithSE(OnTap);
        // Data starts as null, which is filtered out, so Refresh runs once there is a prize.
        Data.WhereNotNull().Subscribe(Refresh).AddTo(this);
    }

    /// <summary>
    /// The value is set by then, because the buttons appear in Refresh, which needs a prize.
    /// </summary>
    private void OnTap() => Delegate?.ScratchRewardCellTapped(Data.Value!);

    private void Refresh(ScratchRewardCellData prize)
    {
        _rewardThumbnail.InitWithMode(prize.Type, prize.Value, RewardThumbMode.ShowDetail);
        _textTitle.Text = prize.Sentence;
        _textProgress.Text = $"{(prize.RemainCount < 1 ? "***" : prize.RemainCount)}/{prize.ScratchReward.max_win}";
        _textProgress.SetActive(prize.IsRealPresent);
        _button.SetActive(prize.IsRealPresent);
        _buttonHelp.SetActive(prize.IsRealPresent);
        _rankImage.RefreshAddressablesAsync(Node, $"Textures/Outgame/Scratch/RankIcon_Mini/RankIcon_Mini_{prize.Rank}").Forget();
    }
}
