namespace Torvane0.Engine;

/// <summary>Passes a text, and perhaps a picture file, to other applications.</summary>
public interface IShareSheet
{
    void Share(string text, string? imagePath = null);
}
