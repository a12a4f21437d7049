namespace Torvane0.Engine;

/// <summary>How a quad's texture becomes colour. It travels with the vertices, so changing it never breaks a batch.</summary>
public readonly record struct Shading
{
    private Shading(bool isAdditive, byte edge, byte softness) => (IsAdditive, Edge, Softness) = (isAdditive, edge, softness);

    public static Shading Normal => default;

    /// <summary>Adds light to what is behind.</summary>
    public static Shading Additive => new(true, 0, 0);

    public bool IsAdditive { get; }

    /// <summary>The distance-field value at the shape's edge; 0 for an ordinary picture.</summary>
    public byte Edge { get; }
    public byte Softness { get; }

    /// <summary>
    /// A distance field in an <see cref="TextureFormat.Alpha"/> texture, filled where it exceeds <paramref name="edge"/>. An outline is
    /// the same quad with a lower edge; <paramref name="softness"/> blurs it into a shadow or a glow.
    /// </summary>
    public static Shading Distance(float edge = 0.5f, float softness = 0) =>
        new(false, (byte)Math.Clamp(edge * 255 + 0.5f, 1, 255), (byte)Math.Clamp(softness * 255, 0, 255));
}
