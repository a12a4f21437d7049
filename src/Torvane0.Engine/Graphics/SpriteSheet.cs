using System.Collections;

namespace Torvane0.Engine;

/// <summary>An array of named sprites.</summary>
public sealed class SpriteSheet(string name, IEnumerable<Sprite> sprites) : IReadOnlyList<Sprite>
{
    private readonly Sprite[] _sprites = [.. sprites];

    public string Name => name;
    public int Count => _sprites.Length;

    public Sprite this[int index] => _sprites[index];
    public Sprite this[string spriteName] =>
        Find(spriteName) ?? throw new KeyNotFoundException($"The sheet '{name}' has no sprite '{spriteName}'.");

    /// <summary>Cuts a texture into equal cells, row by row from the top, named "{texture}_{index}".</summary>
    public static SpriteSheet Grid(
        Texture texture, int columns, int rows, Vector2? pivot = null, float pixelsPerUnit = Sprite.DefaultPixelsPerUnit)
    {
        var (width, height) = (texture.Width / columns, texture.Height / rows);
        return new SpriteSheet(texture.Name, Enumerable.Range(0, columns * rows).Select(index => new Sprite(
            $"{texture.Name}_{index}", texture, new Rect(index % columns * width, index / columns * height, width, height),
            pivot, pixelsPerUnit)));
    }

    public Sprite? Find(string spriteName) => Array.Find(_sprites, sprite => sprite.Name == spriteName);

    public IEnumerator<Sprite> GetEnumerator() => _sprites.AsEnumerable().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
