namespace Torvane0.Engine;

/// <summary>A clipboard that only this process sees.</summary>
internal sealed class MemoryClipboard : IClipboard
{
    public string Text { get; set; } = "";
}
