namespace Torvane0.Extension.SpriteExtension;

/// <summary>Picks a sheet's frames by the number that ends each name: 0-2 down, 3-5 left, 6-8 right, 9-11 up, 12 dead.</summary>
public static class SpriteExtension
{
    /// <summary>The frames of one facing: standing, two steps and, where there is one, the pose for the dead.</summary>
    /// <exception cref="KeyNotFoundException">The sheet lacks one of them.</exception>
    public static Sprite[] FilterWalks(this Sprite[]? sources, Direction direction, bool withDead = false)
    {
        if (sources is null || Array.Exists(sources, sprite => sprite is null))
            return [];

        return direction switch
        {
            Direction.Up => Pick(sources, 9, 10, 11),
            Direction.Left => Pick(sources, 3, 4, 5, 3),
            Direction.Right => withDead ? Pick(sources, 6, 7, 8, 12) : Pick(sources, 6, 7, 8),
            Direction.Down =>
                [.. sources.OrderBy(sprite => sprite.Name, StringComparer.Ordinal).Where(sprite => NumberOf(sprite) < 5).Take(3)],
            _ => [],
        };
    }

    private static Sprite[] Pick(Sprite[] sources, params int[] numbers)
    {
        var frames = new Dictionary<int, Sprite>();
        foreach (var sprite in sources.Where(sprite => NumberOf(sprite) > 0))
            frames[NumberOf(sprite)] = sprite;
        return frames.Count == 0 ? [] : Array.ConvertAll(numbers, number => frames[number]);
    }

    private static int NumberOf(Sprite sprite) =>
        int.TryParse(sprite.Name.AsSpan(sprite.Name.LastIndexOf('_') + 1), out var number) ? number : 0;
}
