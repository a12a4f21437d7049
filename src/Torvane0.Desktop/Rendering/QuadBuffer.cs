/*
 * Holds the vertex data and a fixed index pattern that all batches share. The constructor builds
 * the indices once, Upload replaces the vertices, and Draw renders a range of quads from them.
 * Draw binds nothing itself: it relies on Upload having left the vertex array and vertex buffer
 * bound.
 */
using Raylib_cs;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>A frame's vertices on the GPU.</summary>
internal sealed unsafe class QuadBuffer : IDisposable
{
    private const int IndicesPerQuad = 6;

    // Location, component count, type, whether it is scaled to 0..1, and offset in GpuVertex.
    private static readonly (uint Location, int Count, int Type, bool Normalized, int Offset)[] Attributes =
    [
        (0, 3, Rlgl.FLOAT, false, 0),
        (1, 2, Rlgl.FLOAT, false, 12),
        (2, 4, Rlgl.UNSIGNED_BYTE, true, 20),
        (3, 4, Rlgl.UNSIGNED_BYTE, false, 24),
    ];

    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly uint _indices;
    private uint _vertices;

    public QuadBuffer()
    {
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        var indices = new ushort[DrawBatch.MaxQuads * IndicesPerQuad];
        // Two triangles for every four vertices: quad 1 gets 4, 5, 6, 4, 6, 7. Indices are 16 bits
        // wide, so MaxQuads must not exceed 16384.
        for (var i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / IndicesPerQuad * 4 + corners[i % IndicesPerQuad]);

        Rlgl.EnableVertexArray(_array);
        // The vertex array remembers the index buffer bound while it is enabled, so this load
        // happens in between.
        fixed (ushort* data = indices)
            _indices = Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        foreach (var attribute in Attributes)
            Rlgl.EnableVertexAttribute(attribute.Location);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Each frame gets a new buffer: writing into the last one would wait for the GPU to finish with it.</summary>
    public void Upload(ReadOnlySpan<GpuVertex> vertices)
    {
        Rlgl.EnableVertexArray(_array);
        // Zero before the first frame, which OpenGL ignores.
        Rlgl.UnloadVertexBuffer(_vertices);
        fixed (GpuVertex* data = vertices)
            _vertices = Rlgl.LoadVertexBuffer(data, vertices.Length * sizeof(GpuVertex), true);
    }

    public void Draw(int firstQuad, int quadCount)
    {
        // Indices count from zero in every batch, so the attributes are moved instead: a batch
        // from quad 3 starts 12 vertices in.
        var start = firstQuad * 4 * sizeof(GpuVertex);
        foreach (var (location, count, type, normalized, offset) in Attributes)
            Rlgl.SetVertexAttribute(location, count, type, normalized, sizeof(GpuVertex), start + offset);
        Rlgl.DrawVertexArrayElements(0, quadCount * IndicesPerQuad, null);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_indices);
    }
}
