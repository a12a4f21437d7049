namespace Torvane0.Database;

/// <summary>Weighted draws over master rows.</summary>
public static class LotDraw
{
    /// <summary>One candidate, with a chance of its lot over the sum of the lots; null when no candidate has a lot above 0.</summary>
    public static T? DrawByLot<T>(this IEnumerable<T> candidates, Func<T, int> lotOf, SeededRandom? random = null) where T : class
    {
        var weighted = candidates.Where(candidate => lotOf(candidate) > 0).ToList();
        if (weighted.Count == 0)
            return null;

        var total = weighted.Sum(lotOf);
        var position = random?.Next(total) ?? Rng.Range(0, total);
        return weighted.Find(candidate => (position -= lotOf(candidate)) < 0);
    }
}
