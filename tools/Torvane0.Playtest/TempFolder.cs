namespace Torvane0.Playtest;

/// <summary>A fresh folder that is deleted afterwards.</summary>
public sealed class TempFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("torvane-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
