namespace Torvane0.Core;

/// <summary>A generator of its own, for draws that must repeat from a seed, such as those on which all players of a room agree.</summary>
public sealed class SeededRandom(int seed)
{
#pragma warning disable RS0030 // The ban is against draws that no seed repeats.
    private readonly Random _source = new(seed);

    public int Next() => _source.Next();

    /// <summary>From 0, the top excluded.</summary>
    public int Next(int max) => _source.Next(max);

    /// <summary>The top is excluded.</summary>
    public int Next(int min, int max) => _source.Next(min, max);

    public double NextDouble() => _source.NextDouble();
#pragma warning restore RS0030
}
