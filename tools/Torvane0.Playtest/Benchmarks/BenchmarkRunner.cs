using System.Text.Json;

namespace Torvane0.Playtest;

/// <summary>Marks a static method without parameters that measures something and returns its figures as an anonymous object.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class BenchmarkAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>Runs each benchmark in a process of its own and prints one JSON object a line.</summary>
internal static class BenchmarkRunner
{
    private static readonly Dictionary<string, System.Reflection.MethodInfo> ByName =
        Marked.Methods<BenchmarkAttribute>().ToDictionary(benchmark => benchmark.Mark.Name, benchmark => benchmark.Method);

    public static bool RunAll() => ByName.Keys.Order().Count(name => SelfProcess.Run(Console.Out, "bench", name) != 0) == 0;

    public static bool Run(string name)
    {
        if (!ByName.TryGetValue(name, out var benchmark))
            throw new ScriptException($"There is no benchmark \"{name}\". There are: {string.Join(", ", ByName.Keys.Order())}.");
        var figures = JsonSerializer.SerializeToNode(benchmark.Call())!.AsObject();
        figures.Insert(0, "name", name);
        Console.WriteLine(figures.ToJsonString());
        return true;
    }
}
