namespace Torvane0.Content;

/// <summary>Finds importers and checks by their base class, so that adding one touches no list.</summary>
internal static class Plugins
{
    public static IReadOnlyList<T> CreateAll<T>() =>
    [
        .. typeof(T).Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(T)))
            .Select(type => (T)Activator.CreateInstance(type, nonPublic: true)!),
    ];
}
