namespace Torvane0.Core;

/// <summary>Weighted lots.</summary>
public static class ProbabilityCalclator
{
    /// <summary>A key, with a probability in proportion to its weight. The table must not be empty.</summary>
    public static T? DetermineFromDict<T>(Dictionary<T, float>? targetDict) where T : notnull
    {
        if (targetDict is null)
        {
            return default;
        }

        var left = Rng.Range(0f, targetDict.Values.Sum());
        foreach (var (key, weight) in targetDict)
        {
            left -= weight;
            if (left <= 0)
            {
                return key;
            }
        }

        // Rounding can leave a little over.
        return targetDict.Keys.ElementAt(0);
    }
}
