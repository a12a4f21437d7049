namespace Torvane0.Engine;

/// <summary>The system clipboard.</summary>
public interface IClipboard
{
    string Text { get; set; }
}
