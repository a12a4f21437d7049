/*
 * Holds a symbol's value and sprite together with its place on a reel's strip. ReelView creates
 * the cells, fills them through Setup and moves them by Y; to stop on a value it swaps symbols
 * between two cells instead of moving the cells themselves.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>One symbol on the strip of a reel.</summary>
public sealed class ReelCell : Component
{
    private const float Side = 84;

    private Sprite? _cellSprite;
    private Sprite? _anonymousSprite;

    public Image CellView { get; private set; } = null!;

    public int Index { get; private set; }

    public int Value { get; private set; }

    public Node CellTransform => Node;

    /// <summary>The height above the reel's window.</summary>
    public float Y
    {
        get => CellTransform.AnchoredPosition.Y;
        set => CellTransform.AnchoredPosition = new Vector2(0, value);
    }

    public void Setup(int index, int value, Sprite sprite, Sprite? anonymousSprite) =>
        (Index, Value, _cellSprite, _anonymousSprite, CellView.Sprite) = (index, value, sprite, anonymousSprite, sprite);

    /// <summary>
    /// Index and Y stay, so only the symbols trade places: cells 0 and 3 with values 7 and 2 come
    /// to hold 2 and 7. Both then show their own sprite, even if they were anonymous.
    /// </summary>
    public void SwapValueAndImage(ReelCell other)
    {
        (Value, other.Value, _cellSprite, other._cellSprite) = (other.Value, Value, other._cellSprite, _cellSprite);
        DeActivateAnonymousView();
        other.DeActivateAnonymousView();
    }

    public void ActivateAnonymousView() => CellView.Sprite = _anonymousSprite;

    public void DeActivateAnonymousView() => CellView.Sprite = _cellSprite;

    protected override Node Layout() => CellView = Picture(null, Side, Side).At(Anchor.Center);
}
