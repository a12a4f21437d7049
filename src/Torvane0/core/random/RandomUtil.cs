using System.Runtime.InteropServices;

namespace Torvane0.Core;

/// <summary>Uniform draws from a sequence, with the caller's generator or else the shared one.</summary>
public static class RandomUtil
{
    /// <summary>One element that passes the validator, or the type's default when none does.</summary>
    public static T? GetRandom<T>(this IEnumerable<T> list, SeededRandom? random = null, Func<T, bool>? validator = null)
    {
        var candidates = (validator is null ? list : list.Where(validator)).ToArray();
        if (candidates.Length == 0)
        {
            return default;
        }

        return random is null ? candidates[Rng.Range(0, candidates.Length)] : candidates.RandomElementAt(random);
    }

    public static T RandomElementAt<T>(this IEnumerable<T> ie, SeededRandom random) => ie.ElementAt(random.Next(ie.Count()));

    /// <summary>
    /// Always <paramref name="length"/> elements, drawn without putting back; defaults fill in once the candidates run out.
    /// </summary>
    public static List<T> GetRandoms<T>(this List<T> list, SeededRandom? random, int length, Func<T, bool>? validator = null)
    {
        List<T> remaining = [.. list];
        List<T> result = [];
        for (var i = 0; i < length; i++)
        {
            var pick = remaining.GetRandom(random, validator)!;
            result.Add(pick);
            remaining.Remove(pick);
        }

        return result;
    }

    /// <inheritdoc cref="GetRandoms{T}(List{T}, SeededRandom, int, Func{T, bool})"/>
    public static T[] GetRandoms<T>(this T[] list, SeededRandom? random, int length, Func<T, bool>? validator = null) =>
        [.. list.ToList().GetRandoms(random, length, validator)];

    /// <summary>A new list in random order.</summary>
    public static List<T> Shuffle<T>(IEnumerable<T> list)
    {
        List<T> result = [.. list];
        Rng.Shuffle(CollectionsMarshal.AsSpan(result));
        return result;
    }
}
