/*
 * Gathers quads in one growing vertex array and cuts them into batches, which are runs of
 * consecutive quads. The setters, pushes and pops change only the wanted state; a batch is opened
 * when the next quad arrives and finds that the last one does not suit it. Both ways of giving a
 * quad end in Reserve, which picks the batch and texture slot and hands out four vertices to fill.
 * Clear starts a frame, and read the spans only once the frame is complete, since adding more can
 * replace the arrays behind them.
 */
namespace Torvane0.Engine;

/// <summary>
/// One frame's picture as quads in drawing order, gathered into as few draw calls as their state allows. It needs no window.
/// </summary>
public sealed partial class DrawList
{
    private GpuVertex[] _vertices = new GpuVertex[4096];
    private DrawBatch[] _batches = new DrawBatch[64];
    private int _quadCount;
    private int _batchCount;
    /// <summary>
    /// What the next quad is to be drawn with. Each batch keeps the copy that it took when it was
    /// opened.
    /// </summary>
    private DrawState _state;
    /// <summary>
    /// Set when the state may differ from the last batch's, so that the large structs are not
    /// compared for every quad.
    /// </summary>
    private bool _stateChanged;

    /// <summary>
    /// Without this the transform would start as all zeros and flatten every quad to a point.
    /// </summary>
    public DrawList() => Clear();

    /// <summary>From 1 to <see cref="DrawBatch.MaxTextures"/>: more make fewer draw calls, and each pixel a little dearer.</summary>
    public int TexturesPerBatch { get; init; } = DrawBatch.MaxTextures;

    /// <summary>Applied to the positions, clips and masks given from now on.</summary>
    public Matrix4x4 Transform { get; set; }

    /// <summary>What the picture is cleared to.</summary>
    public Color Background { get; set; }

    /// <summary>Four a quad: bottom left, top left, top right, bottom right.</summary>
    public ReadOnlySpan<GpuVertex> Vertices => _vertices.AsSpan(0, _quadCount * 4);
    public ReadOnlySpan<DrawBatch> Batches => _batches.AsSpan(0, _batchCount);
    public int QuadCount => _quadCount;
    public int DrawCalls => _batchCount;

    public void Clear()
    {
        // Open fills in only some fields and relies on the counts, textures and flags of a new
        // entry being zero. Clearing also lets go of last frame's textures and materials.
        Array.Clear(_batches, 0, _batchCount);
        (_quadCount, _batchCount) = (0, 0);
        _clips.Clear();
        _masks.Clear();
        _state = new DrawState(ScreenProjection, DepthMode.Off, Screen.SafeArea, null, null);
        View = null;
        Transform = Matrix4x4.Identity;
        Background = Color.Black;
    }

    public void Quad(Texture texture, Rect rect, UvRect uv, Color color, Shading shading = default)
    {
        var transform = Transform;
        var corner = Vector3.Transform(new Vector3(rect.X, rect.Y, 0), transform);
        // The matrix rows are the directions of the x and y axes, so one transformed point and two
        // sides do for four corners. With scale 2 and shift 5, x 1 and width 3 give corner 7 and
        // side 6, ending at 13.
        var right = new Vector3(transform.M11, transform.M12, transform.M13) * rect.Width;
        var up = new Vector3(transform.M21, transform.M22, transform.M23) * rect.Height;
        Parallelogram(texture, corner, right, up, uv, color, shading);
    }

    public void Quad(
        Texture texture, in Vertex bottomLeft, in Vertex topLeft, in Vertex topRight, in Vertex bottomRight, Shading shading = default)
    {
        var quad = Reserve(texture, shading, out var style);
        quad[0] = Pack(bottomLeft, shading, style);
        quad[1] = Pack(topLeft, shading, style);
        quad[2] = Pack(topRight, shading, style);
        quad[3] = Pack(bottomRight, shading, style);
    }

    /// <summary>A quad from its bottom left corner and two sides, to which <see cref="Transform"/> is not applied.</summary>
    public void Parallelogram(Texture texture, Vector3 corner, Vector3 right, Vector3 up, UvRect uv, Color color, Shading shading = default)
    {
        var packed = GpuVertex.Premultiply(color, shading);
        // A colour with nothing in any channel takes no quad and opens no batch, whatever the
        // material.
        if (packed == 0)
            return;
        var quad = Reserve(texture, shading, out var style);
        quad[0] = new GpuVertex(corner, new Vector2(uv.Left, uv.Bottom), packed, style);
        quad[1] = new GpuVertex(corner + up, new Vector2(uv.Left, uv.Top), packed, style);
        quad[2] = new GpuVertex(corner + up + right, new Vector2(uv.Right, uv.Top), packed, style);
        quad[3] = new GpuVertex(corner + right, new Vector2(uv.Right, uv.Bottom), packed, style);
    }

    /// <summary>Copies what has been drawn so far into a <see cref="Texture.RenderTarget"/>.</summary>
    public void Grab(Texture target)
    {
        if (!target.IsRenderTarget)
            throw new ArgumentException($"{target} is not a render target.", nameof(target));
        // The copy needs a batch of its own to keep its place in the order: quads before it are in
        // the picture, and later ones start a new batch.
        ref var batch = ref Open(DrawCommand.Grab);
        batch.Textures[batch.TextureCount++] = target;
    }

    internal void ClearDepth() => Open(DrawCommand.ClearDepth);

    private GpuVertex Pack(in Vertex vertex, Shading shading, uint style) =>
        new(Vector3.Transform(vertex.Position, Transform), vertex.Uv, GpuVertex.Premultiply(vertex.Color, shading), style);

    private Span<GpuVertex> Reserve(Texture texture, Shading shading, out uint style)
    {
        ref var batch = ref CurrentBatch();
        var slot = 0;
        while (slot < batch.TextureCount && batch.Textures[slot] != texture)
            slot++;
        // Reaching the limit means that the texture was not found and no slot is free: a ninth
        // texture with a limit of 8, or a second one with a material.
        if (slot == (batch.State.Material is null ? TexturesPerBatch : 1))
        {
            batch = ref Open(DrawCommand.Quads);
            slot = 0;
        }
        if (slot == batch.TextureCount)
            batch.Textures[batch.TextureCount++] = texture;
        batch.HasDistanceFields |= shading.Edge != 0;
        batch.QuadCount++;
        // The slot takes the lowest byte, the edge the next and the softness the third: slot 2
        // with edge 128 gives 2 + 32768 = 32770.
        style = (uint)(slot | shading.Edge << 8 | shading.Softness << 16);

        if (_quadCount * 4 == _vertices.Length)
            Array.Resize(ref _vertices, _vertices.Length * 2);
        // Fill the span before reserving again, because a resize would leave it pointing at the
        // old array.
        return _vertices.AsSpan(_quadCount++ * 4, 4);
    }

    private ref DrawBatch CurrentBatch()
    {
        if (_batchCount == 0)
            return ref Open(DrawCommand.Quads);
        ref var last = ref _batches[_batchCount - 1];
        if (last.Command != DrawCommand.Quads || last.QuadCount == DrawBatch.MaxQuads || (_stateChanged && last.State != _state))
            return ref Open(DrawCommand.Quads);
        _stateChanged = false;
        return ref last;
    }

    private ref DrawBatch Open(DrawCommand command)
    {
        if (_batchCount == _batches.Length)
            Array.Resize(ref _batches, _batches.Length * 2);
        // Taken after the resize, as a reference into the old array would lose what is written to
        // it.
        ref var batch = ref _batches[_batchCount++];
        (batch.Command, batch.State, batch.FirstQuad) = (command, _state, _quadCount);
        _stateChanged = false;
        return ref batch;
    }
}
