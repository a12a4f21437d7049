/*
 * Holds a fixed copy of the given sprites in their order, reached by index, by name or by
 * enumeration; the name indexer throws where Find returns null.
 */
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

    /// <summary>
    /// Searches from the start for an exact, case-sensitive match, so the first of two equal names
    /// wins.
    /// </summary>
    public Sprite? Find(string spriteName) => Array.Find(_sprites, sprite => sprite.Name == spriteName);

    public IEnumerator<Sprite> GetEnumerator() => _sprites.AsEnumerable().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
