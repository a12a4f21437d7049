/*
 * Draws one dot from its Data: the knob's color tells whether its page is the current one, and the
 * corner sprite shows its badge.
 */
namespace Torvane0.UI;

/// <summary>One dot of a <see cref="PageControl"/>.</summary>
[Prefab(PrefabsType.PageControlCell, BuiltIn = true)]
public sealed class PageControlCell : Component
{
    private static readonly string[] BadgePictures = ["UI/Kit/Badge", "UI/Marks/Rainbow", "UI/Marks/Infinite", "UI/Marks/HighLow"];

    private Image _image = null!;
    private Image _badge = null!;

    public ReactiveProperty<PageControlCellData> Data { get; } = new();

    public void Refresh(PageControlCellData data)
    {
        _image.Color = data.IsOn ? Theme.Amber : Theme.Rim;
        // Types count from 1 and the pictures from 0: type 1 takes UI/Kit/Badge and 4 takes
        // UI/Marks/HighLow. Types 0 and 5 give the indexes -1 and 4, for which ElementAtOrDefault
        // returns null, and that clears the sprite.
        _badge.Sprite = BadgePictures.ElementAtOrDefault(data.BadgeType - 1) is { } path ? Art.Sprite(path) : null;
    }

    protected override Node Layout() =>
        Box(32, 32, _image = Icon("UI/Kit/Knob").Filling(5), _badge = Icon(size: 22).At(Anchor.TopRight, 4, 8));

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);
}

/// <param name="BadgeType">A <see cref="GlobalBadgeType"/>; only the first four have a picture.</param>
public readonly record struct PageControlCellData(bool IsOn, int BadgeType = 0);
