namespace Torvane0.Engine;

/// <summary>Reports where an install came from.</summary>
public interface IAttribution
{
    void Connect(string apiKey);

    void SubscribeToAdImpressions();
}
