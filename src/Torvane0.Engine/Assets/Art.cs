namespace Torvane0.Engine;

/// <summary>Pictures for layouts: built-in ones, and bundled ones after the download. A missing one is logged and shown pink.</summary>
public static class Art
{
    private static readonly Sprite Missing = Engine.Sprite.Whole(Texture.FromPixels("Missing", 1, 1, [255, 0, 255, 255]), pixelsPerUnit: 2);

    /// <summary>The picture at a path, or with "path#name" one frame of a sheet.</summary>
    public static Sprite Sprite(string path) => Find(path) ?? Report(path);

    /// <summary>The frames of a sheet, in order. The array is shared: do not change it.</summary>
    public static Sprite[] Sheet(string path) => Assets.Load<Sprite[]>(path) ?? [Report(path)];

    public static bool Has(string path) => Find(path) != null;

    /// <summary>Null, and no error, when there is no such picture.</summary>
    public static Sprite? Find(string path)
    {
        var mark = path.IndexOf('#');
        if (mark < 0)
            return Assets.Load<Sprite>(path);

        var name = path[(mark + 1)..];
        return Assets.Load<Sprite[]>(path[..mark])?.FirstOrDefault(frame => frame.Name == name);
    }

    private static Sprite Report(string path)
    {
        Assets.ReportMissing(path);
        return Missing;
    }
}
