namespace Torvane0.Ingame.Gimmick;

/// <summary>A gimmick that stays on its cell. Its pictures stand on their feet; what is nested in a picture moves with it.</summary>
public abstract class StageGimmick : LongTapObject
{
    /// <summary>A bar maximum that the first frame of a tap already fills.</summary>
    public const float OneTap = 0.1f;

    private const double PollSeconds = 0.5;

    /// <summary>Where the middle of its pictures lies, from the left edge of its cell.</summary>
    protected virtual float CenterX => 0.5f;

    public override Vector3 LocalPositionFor3D(bool isOn) => GimmickArt.Foot(isOn) with { X = CenterX };

    public override void RefreshFor3D(bool isOn)
    {
        foreach (var renderer in _spriteRenderers)
        {
            if (renderer.Node.Parent == Node)
                Pose(renderer.Node, isOn);
        }
    }

    /// <summary>A cell followed by its neighbours, left before right, out to half the width.</summary>
    public static GridCell[] CellsAcross(GridCell center, float width) =>
    [
        center,
        .. Enumerable.Range(1, (int)(width / 2)).SelectMany(i => new GridCell[]
        {
            new(center.X - i, center.Y, Direction.Left), new(center.X + i, center.Y, Direction.Right),
        }),
    ];

    /// <summary>Follows state that arrives from the other players.</summary>
    protected void Poll(Action refresh) => Observable.Interval(TimeSpan.FromSeconds(PollSeconds)).Subscribe(_ => refresh()).AddTo(this);

    /// <summary>The field is built before the canvas, so an overlay may have to wait for its layer.</summary>
    protected async Task AddOverlayAsync(PrefabsType template, Action<Node> setUp)
    {
        await Wait.Until(() => CanvasController.Instance.IsAlive, Lifetime);
        if (template.InstantiateThis(CanvasController.Instance!.CharaUICanvas) is { } overlay)
            setUp(overlay);
    }
}
