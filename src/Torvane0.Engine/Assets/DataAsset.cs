using System.Text;

namespace Torvane0.Engine;

/// <summary>An asset that is plain bytes or text. Any class with a public constructor that takes one can be loaded in its place.</summary>
public sealed class DataAsset(string path, byte[] bytes)
{
    public string Path => path;

    public string Name => ResourcePath.Name(path);

    public byte[] Bytes => bytes;

    public string Text => Encoding.UTF8.GetString(bytes);
}
