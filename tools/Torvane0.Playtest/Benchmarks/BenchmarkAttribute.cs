namespace Torvane0.Playtest;

/// <summary>
/// Marks a static method that measures something and returns its figures as an anonymous object. It may have one optional parameter,
/// which the command line can set. A figure named "failed" fails the run unless it is 0.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class BenchmarkAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>It takes minutes, and so runs only when it is named.</summary>
    public bool IsLong { get; set; }
}
