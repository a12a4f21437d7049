/*
 * Draws one prize from the value in its Data property. Layout builds the parts once, and each new
 * value runs Refresh, which switches the parts on or off, fills the thumbnail and restarts the
 * pop-in. The rows of the result list reuse their cells, so a Refresh may follow that of another
 * prize.
 */
namespace Torvane0.Outgame;

/// <summary>One prize of the result list, with its stars, its marks and how far its collection has come.</summary>
[Prefab(PrefabsType.GachaResultCell)]
public sealed class GachaResultCell : Component
{
    public const float Width = 140;
    public const float Height = 188;

    private const int MostStars = 5;
    private const int RareFrom = 3;
    private const int GoldBackgroundId = 5;
    private const float AppearSeconds = 0.25f;

    private Node _body = null!;
    private Node _star = null!;
    private Node _shine = null!;
    private Node _imageNew = null!;
    private Image _imageWord = null!;
    private Node _imageMax = null!;
    private Label _textNoMax = null!;
    private RewardThumbnail _rewardThumb = null!;
    private Image _imageBgGold = null!;
    private Tween? _appear;

    public ReactiveProperty<GachaResultCellData> Data { get; } = new();

    protected override Node Layout() => Box(Width, Height, _body = Box(
        Width, Height,
        Box(
            128, 128,
            _imageBgGold = Rays(232),
            _rewardThumb = Node.Create<RewardThumbnail>().At(Anchor.Center),
            _shine = Sparkles(148),
            _imageNew = Chip("NEW", Theme.Rose).Tall(28).At(Anchor.TopLeft, -6, 8),
            _imageWord = Icon("Icons/Menu/Words", 32).At(Anchor.TopRight, 4, 6)).At(Anchor.Top, 0, -8),
        _star = StarRow(MostStars, MostStars, 26).At(Anchor.Bottom, 0, 28),
        _imageMax = Chip("MAX", Theme.Amber).Tall(26).At(Anchor.Bottom),
        Chip(_textNoMax = Outlined(size: Theme.TextSmall), Theme.Rim).Tall(26).At(Anchor.Bottom)).At(Anchor.Center));

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    /// <summary>
    /// The type is tested before the lookup, because RewardParam is an id of that table only for an
    /// attack skin.
    /// </summary>
    private static bool IsGolden(GachaResultCellData data) =>
        DebugService.Gacha.CanPlayEffectQuarrowind
        && data.RewardType == RewardType.AttackSkin
        && MasterDatas.List<AttackBlueEntity>().Get(data.RewardParam) is { rarity: >= RareFrom, thumb_bg_id: GoldBackgroundId };

    private void Refresh(GachaResultCellData data)
    {
        // Progress that reaches or passes the maximum is full: 5/5 shows MAX, 4/5 shows the count.
        // The default 0/0 is full too, but CanShowProgress is then false by default and hides both
        // chips.
        var (rarity, isFull) = (data.GetRarity(), data.CurrentProgress >= data.MaxProgress);
        Node.Name = $"{data.RewardParam}";
        _star.Active = rarity > 0;
        // All five stars exist from the start, and those below the rarity stay on: rarity 3 lights
        // indexes 0 to 2.
        foreach (var (i, star) in _star.Children.Index())
            star.Active = i < rarity;

        _shine.Active = rarity >= RareFrom;
        _imageNew.Active = data.IsNew;
        _imageWord.SetActive(data.HasWord);
        _imageMax.Active = data.CanShowProgress && isFull;
        // The label sits inside a chip, so the parent is switched to take the background away with
        // the text.
        _textNoMax.Node.Parent!.Active = data.CanShowProgress && !isFull;
        _textNoMax.Text = $"{data.CurrentProgress}/{data.MaxProgress}";
        _imageBgGold.SetActive(IsGolden(data));
        _rewardThumb.InitWithMode(data.RewardType, data.RewardParam, RewardThumbMode.ShowDetail);
        // Stricter than the sparkles above: rarity 3 has those alone, rarity 4 has both.
        _rewardThumb.SetBgRainbow(rarity > RareFrom);
        if (data.Amount > 0)
            _rewardThumb.SetAmount(data.Amount);
        Appear(data.DelayTime);
    }

    /// <summary>
    /// Kills the running pop-in first, or a reused cell would still be scaled by the tween of its
    /// former prize. Without a delay the body is at full size at once; with one it stays at zero
    /// size until the delay is over.
    /// </summary>
    private void Appear(float delay)
    {
        _appear?.Kill();
        _body.LocalScale = delay > 0 ? Vector3.Zero : Vector3.One;
        if (delay > 0)
            _appear = Tween.Sequence().Insert(delay, _body.TweenScale(1, AppearSeconds).WithEase(Ease.OutBack)).BoundTo(this);
    }
}
