namespace Torvane0.Engine;

/// <summary>Usage reports: named events with parameters, and design events with one number.</summary>
public interface IAnalytics
{
    void SetUserId(string userId);

    void LogEvent(string name, params (string Name, object Value)[] parameters);

    void StartDesignEvents();

    void LogDesignEvent(string name, float value);

    void SetDimension(int index, string value);
}
