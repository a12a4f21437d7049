/*
 * Shows a video button with a caption and a cover, both driven by Data. The owner writes Data and
 * sets Delegate; OnStart connects the two to the button.
 */
namespace Torvane0.UI;

public readonly record struct VideoRewardButtonData(string Text, bool CanShowMask);

public interface IVideoRewardButtonDelegate
{
    void VideoRewardButtonTapped();
}

/// <summary>A video button that is masked once its bonus has been granted.</summary>
public sealed class VideoRewardButton : Component
{
    private Node _mask = null!;

    public IVideoRewardButtonDelegate? Delegate { get; set; }
    /// <summary>
    /// The first value is given explicitly because a default struct would hold a null Text.
    /// </summary>
    public ReactiveProperty<VideoRewardButtonData> Data { get; } = new(new("", false));
    public Button Button { get; private set; } = null!;

    protected override Node Layout() => Button = VideoButton().Wide(360)
        .Holding(_mask = TakenCover());

    protected override void OnStart()
    {
        Button.OnClick.RefreshListenerWithSE(() => Delegate?.VideoRewardButtonTapped());
        // One flag drives both states, so a covered button can never be tapped.
        Data.Subscribe(data => (Button.Interactable, Button.Label!.Text, _mask.Active) = (!data.CanShowMask, data.Text, data.CanShowMask))
            .AddTo(this);
    }
}
