namespace Torvane0.Engine;

/// <summary>A sprite as it is stored: a rectangle of its picture in texels, counted from the top left.</summary>
/// <param name="Scale">Texels per drawn unit of the source.</param>
/// <param name="Border">Nine-slice borders in source units: left, top, right, bottom.</param>
public sealed record PackFrame(
    string Name, int X, int Y, int Width, int Height, float Scale, float PixelsPerUnit, Vector2 Pivot, Vector4 Border)
{
    internal static PackFrame Read(BinaryReader reader) => new(
        reader.ReadString(),
        reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(),
        reader.ReadSingle(), reader.ReadSingle(),
        new Vector2(reader.ReadSingle(), reader.ReadSingle()),
        new Vector4(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()));

    internal void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        foreach (var value in (int[])[X, Y, Width, Height])
            writer.Write(value);
        foreach (var value in (float[])[Scale, PixelsPerUnit, Pivot.X, Pivot.Y, Border.X, Border.Y, Border.Z, Border.W])
            writer.Write(value);
    }
}
