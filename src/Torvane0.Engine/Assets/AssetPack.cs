using System.Runtime.CompilerServices;

namespace Torvane0.Engine;

/// <summary>
/// An open pack. Each asset is made when it is first asked for, and the same object is given for as long as anybody could tell: a
/// texture and its sprites go once nothing uses any of them. To unload a pack, forget it; a picture that is still shown lives on.
/// </summary>
public sealed class AssetPack
{
    private readonly PackFile _file;
    private readonly Dictionary<string, PackEntry> _entries = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<(string Path, Type Type), object?> _data = [];
    private readonly ConditionalWeakTable<Texture, Dictionary<(string Path, Type Type), object?>> _pictures = [];
    private readonly WeakReference<Texture>?[] _textures;

    private AssetPack(PackFile file)
    {
        _file = file;
        _textures = new WeakReference<Texture>?[file.Blobs.Count];
        foreach (var entry in file.Entries)
            _entries[entry.Path] = entry;
    }

    /// <summary>Null when the bytes are not a pack.</summary>
    public static AssetPack? Open(byte[] bytes) => PackFile.Read(bytes) is { } file ? new AssetPack(file) : null;

    /// <summary>
    /// Null when the asset is absent or cannot be a T. A picture is a <see cref="Sprite"/>, a <see cref="SpriteSheet"/>, an array of
    /// sprites or a <see cref="Texture"/>; data is a <see cref="DataAsset"/> or a class that is made from one.
    /// </summary>
    public T? Load<T>(string path) where T : class => _entries.TryGetValue(path, out var entry) ? Get<T>(entry) : null;

    private T? Get<T>(PackEntry entry) where T : class
    {
        var texture = entry.Kind == AssetKind.Data ? null : TextureOf(entry);
        var made = texture is null ? _data : _pictures.GetOrCreateValue(texture);
        if (!made.TryGetValue((entry.Path, typeof(T)), out var asset))
            made[(entry.Path, typeof(T))] = asset = texture is null ? MakeData<T>(entry) : MakePicture<T>(entry, texture);
        return asset as T;
    }

    private object? MakeData<T>(PackEntry entry)
    {
        var data = new DataAsset(entry.Path, _file.Blobs[entry.Blob].Array!);
        if (typeof(T) == typeof(Template))
            return DataTemplates.For(data);
        return data is T ? data : typeof(T).GetConstructor([typeof(DataAsset)])?.Invoke([data]);
    }

    private object? MakePicture<T>(PackEntry entry, Texture texture)
    {
        if (typeof(T) == typeof(Sprite[]))
            return entry.Frames.Select(frame => Cut(texture, frame)).ToArray();

        var sprites = Get<Sprite[]>(entry)!;
        if (typeof(T) == typeof(Texture))
            return entry.Kind == AssetKind.Sheet ? sprites[0].Texture : Isolate(sprites[0]);
        if (typeof(T) == typeof(SpriteSheet))
            return new SpriteSheet(ResourcePath.Name(entry.Path), sprites);
        return typeof(T) == typeof(object) && entry.Kind == AssetKind.Sheet ? Get<SpriteSheet>(entry) : sprites[0];
    }

    private Texture TextureOf(PackEntry entry)
    {
        if (_textures[entry.Blob]?.TryGetTarget(out var known) == true)
            return known!;

        var texture = Texture.FromEncoded(ResourcePath.Name(entry.Path), _file.Blobs[entry.Blob]);
        texture.Scale = entry.Frames[0].Scale;
        _textures[entry.Blob] = new WeakReference<Texture>(texture);
        return texture;
    }

    private static Sprite Cut(Texture texture, PackFrame frame)
    {
        var border = frame.Border * frame.Scale;
        var rect = new Rect(frame.X, frame.Y, frame.Width, frame.Height);
        var slices = new SpriteBorder(Left: border.X, Bottom: border.W, Right: border.Z, Top: border.Y);
        return new Sprite(frame.Name, texture, rect, frame.Pivot, frame.PixelsPerUnit * frame.Scale, slices) { Scale = frame.Scale };
    }

    /// <summary>Whoever asks for a picture's texture expects nothing else on it, so a sprite of an atlas is copied out.</summary>
    private static Texture Isolate(Sprite sprite)
    {
        const int BytesPerPixel = 4;
        var (atlas, width, height) = (sprite.Texture, (int)sprite.Rect.Width, (int)sprite.Rect.Height);
        if (width == atlas.Width && height == atlas.Height)
            return atlas;

        var (source, stride) = (atlas.ReadPixels(), width * BytesPerPixel);
        var pixels = new byte[stride * height];
        for (var row = 0; row < height; row++)
        {
            var start = (((int)sprite.Rect.Y + row) * atlas.Width + (int)sprite.Rect.X) * BytesPerPixel;
            Array.Copy(source, start, pixels, row * stride, stride);
        }

        var texture = Texture.FromPixels(sprite.Name, width, height, pixels);
        (texture.Mipmaps, texture.Scale) = (true, sprite.Scale);
        return texture;
    }
}
