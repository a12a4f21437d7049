using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>How the window opens.</summary>
public sealed record WindowOptions
{
    public string Title { get; init; } = "Torvane";
    public Texture? Icon { get; init; }

    /// <summary>Never shown: for taking pictures of frames.</summary>
    public bool IsHidden { get; init; }
}
