/*
 * Lists rewards in a scrolling dialog that redraws itself when Data changes. ShowAsync or another
 * opener sets Data, and Refresh, subscribed in OnStart, turns it into rows, a height and the state
 * of the video button. A press on that button goes to Delegate, which can set Data again with
 * HasGotBonus to show the doubled amounts.
 */
namespace Torvane0.Outgame.Popup;

public readonly record struct PopupMultiRewardData(
    (RewardType Type, int Value)[] RewardPairs, bool CanShowBonus = false, bool HasGotBonus = false, bool CanHideAdSkipButton = false);

public interface IPopupMultiRewardDelegate
{
    void PopupMultiRewardVideoBonusButtonTapped(PopupMultiReward popup);
}

/// <summary>Lists several rewards, and can offer a video that doubles them.</summary>
public sealed class PopupMultiReward : BasePopup, IVideoRewardButtonDelegate
{
    private const float RowHeight = 94;
    /// <summary>
    /// A longer list is cut in the middle of a row, which lets the player see that it scrolls.
    /// </summary>
    private const float MostRows = 5.5f;

    private VideoRewardButton _videoReward = null!;
    private AttackAdSkipIcon _adSkipIcon = null!;
    private RecyclingList _scroller = null!;

    public IPopupMultiRewardDelegate? Delegate { get; set; }
    /// <summary>
    /// Starts with an empty array, so Refresh has something to draw before an opener sets the
    /// rewards.
    /// </summary>
    public ReactiveProperty<PopupMultiRewardData> Data { get; } = new(new([]));

    /// <summary>Ends when the popup has closed.</summary>
    public static async Task ShowAsync(
        string title, IReadOnlyList<(RewardType Type, int Value)> list, CancellationToken cancellationToken = default)
    {
        // Checked before opening, so that a cancelled caller puts no popup on the screen.
        cancellationToken.ThrowIfCancellationRequested();
        if (Open<PopupMultiReward>() is not { } popup)
            return;
        popup.Data.Value = new([.. list]);
        popup.Title.Text = title;
        await popup.WaitForCloseAsync(cancellationToken);
    }

    public void VideoRewardButtonTapped() => Delegate?.PopupMultiRewardVideoBonusButtonTapped(this);

    protected override Node Layout() => Dialog(
        title: _Title = Heading(PopupCoin.DefaultTitle),
        body: Column(
            _scroller = ScrollList().Fixed(RowHeight),
            Row(_videoReward = Node.Create<VideoRewardButton>(), _adSkipIcon = Node.Create(new AttackAdSkipIcon(_videoReward.Button)))),
        buttons: [_OkButton = PrimaryButton()]);

    protected override void OnStart()
    {
        base.OnStart();
        _videoReward.Delegate = this;
        // A ReactiveProperty hands its current value to a new subscriber, so Data may be set
        // before this point or after it.
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static void Fill(ScrollerRewardCell cell, RewardType type, int value, bool isDoubled)
    {
        // The doubling is text alone. Multiplying by 2L keeps large amounts from overflowing an
        // int: 1500000000 gives 3000000000. With HasParam the value is no amount, so one piece
        // becoming two is shown instead.
        var bonus = !isDoubled ? "" : (type.HasParam() ? "1体→2体" : $"→{value * 2L}").Yellow();
        cell.Thumbnail.Init(type, value);
        cell.TextTitle.Text = RewardSentenceUtil.GetRewardSentence(type, value, ": ") + bonus;
        cell.TextNumber.SetActive(false);
    }

    private void Refresh(PopupMultiRewardData data)
    {
        // Each row counts with its spacing, and one more spacing is added. Three rewards give 3 *
        // (94 + spacing) + spacing; from six on, the factor stays at 5.5.
        _scroller.Fixed(Math.Min(data.RewardPairs.Length, MostRows) * (RowHeight + _scroller.Spacing) + _scroller.Spacing);
        _scroller.Show<ScrollerRewardCell, (RewardType Type, int Value)>(
            data.RewardPairs, RowHeight, (cell, reward) => Fill(cell, reward.Type, reward.Value, data.HasGotBonus));
        // The parent is the row that also holds the skip icon, so both appear and vanish together.
        _videoReward.Node.Parent!.Active = data.CanShowBonus;
        _videoReward.Data.OnNext(new("報酬2倍", data.HasGotBonus));
        _adSkipIcon.Data.Value = _adSkipIcon.Data.Value with { CanHide = data.CanHideAdSkipButton };
    }
}
