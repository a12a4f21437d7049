namespace Torvane0.Plugins;

/// <summary>Swaps the sheet of the first sprite renderer on or under its node, so that all skins share one set of clips.</summary>
public sealed class OverrideSprite : Component
{
    private int _frame;

    /// <summary>The frames that <see cref="ShowFrame"/> picks from.</summary>
    public IReadOnlyList<Sprite> Sheet { get; set; } = [];

    /// <summary>A flame keeps changing its frame while it stands still.</summary>
    public bool Flickers { get; set; }

    public SpriteRenderer Renderer => field ??= GetComponentInChildren<SpriteRenderer>(includeInactive: true)!;

    public void SetSheet(IReadOnlyList<Sprite> sheet)
    {
        Sheet = sheet;
        ShowFrame(_frame);
    }

    public void ShowFrame(int frame)
    {
        _frame = frame;
        if (Sheet.Count > 0)
            Renderer.Sprite = Sheet[Math.Min(frame, Sheet.Count - 1)];
    }

    /// <summary>Cuts the renderer's rectangles from another texture of the same layout. None changes nothing.</summary>
    public void SetTexture(Texture? texture) => Renderer.TextureOverride = texture ?? Renderer.TextureOverride;

    public void SetViewPosition(Vector3 position) => Node.LocalPosition = position;
}
