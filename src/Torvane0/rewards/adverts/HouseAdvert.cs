namespace Torvane0.Rewards;

/// <summary>The game's own card, which stands in for a network's full-screen advert and closes by itself.</summary>
public sealed class HouseAdvert(bool isRewarded) : Component
{
    private readonly TaskCompletionSource<bool> _watched = new();
    private Slider _progress = null!;
    private Label _countdown = null!;
    private Button _close = null!;

    /// <summary>Shows the card; true when it ran to its end.</summary>
    public static Task<bool> PresentAsync(AdFormat format) => Node.Create(new HouseAdvert(format == AdFormat.Rewarded))._watched.Task;

    /// <summary>A canvas over everything, the loading overlay included, that outlives a change of scene.</summary>
    public static Node Overlay(params ReadOnlySpan<Node?> children)
    {
        var canvas = Canvas.Create("Advert", order: 1, children: [Blocker(Theme.Night), .. children]);
        canvas.SortingLayer = SortingLayer.Front;
        canvas.Node.KeepAcrossScenes = true;
        return canvas;
    }

    protected override Node Layout() => Overlay(
        Backdrop("Backgrounds/Lobby"),
        Chip("広告", Theme.Rim).At(Anchor.TopLeft, Theme.Margin, -40),
        Column(Picture("Textures/Title/Logo", 480, 224), Node.Create<HouseBanner>()).Wide(536).At(Anchor.Center, 0, 56),
        Column(_countdown = Outlined(size: Theme.TextLarge), _progress = Gauge()).Wide(480).At(Anchor.Bottom, 0, 96),
        _close = CloseButton().At(Anchor.TopRight, -Theme.Margin, -Theme.Margin));

    protected override void OnCreate()
    {
        _progress.MaxValue = isRewarded ? 5 : 3;
        _close.OnClick.AddListener(() => Finish(isWatched: false));
    }

    protected override void OnUpdate()
    {
        _progress.Value += Time.UnscaledDelta;
        var left = (int)MathF.Ceiling(_progress.MaxValue - _progress.Value);
        _countdown.Text = isRewarded ? $"あと{left}秒で報酬を獲得" : $"あと{left}秒";
        if (left == 0)
            Finish(isWatched: true);
    }

    private void Finish(bool isWatched)
    {
        Node.Destroy();
        _watched.TrySetResult(isWatched);
    }
}
