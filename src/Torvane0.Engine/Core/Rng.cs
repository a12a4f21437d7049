namespace Torvane0.Engine;

/// <summary>The one random source, so that a seed repeats a whole run.</summary>
public static class Rng
{
    private const int FloatSteps = 1 << 24;

    private static Random _source = new();

    /// <summary>From 0 to 1, both included.</summary>
    public static float Value => _source.Next(FloatSteps + 1) / (float)FloatSteps;

    public static void Seed(int seed) => _source = new Random(seed);

    /// <summary>The top is excluded. An empty range gives <paramref name="min"/>; a reversed one counts down from it.</summary>
    public static int Range(int min, int max) => min <= max ? _source.Next(min, max) : _source.Next(max, min) + 1;

    /// <summary>The top is included.</summary>
    public static float Range(float min, float max) => min + (max - min) * Value;

    public static void Shuffle<T>(Span<T> items) => _source.Shuffle(items);
}
