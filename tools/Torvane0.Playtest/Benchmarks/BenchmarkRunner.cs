/*
 * Finds the marked methods by name, starts those not marked long one after another, and runs a
 * single one with its argument converted to the parameter's type.
 */
using System.Reflection;
using System.Text.Json;

namespace Torvane0.Playtest;

/// <summary>Runs each benchmark in a process of its own and prints one JSON object a line.</summary>
internal static class BenchmarkRunner
{
    private static readonly Dictionary<string, (BenchmarkAttribute Mark, MethodInfo Method)> ByName =
        Marked.Methods<BenchmarkAttribute>().ToDictionary(benchmark => benchmark.Mark.Name);

    /// <summary>
    /// Counting the failures, where All would stop at the first, lets the later benchmarks run
    /// after one has failed.
    /// </summary>
    public static bool RunAll() =>
        ByName.Keys.Where(name => !ByName[name].Mark.IsLong).Order().Count(name => SelfProcess.Run(Console.Out, "bench", name) != 0) == 0;

    public static bool Run(string name, string? argument)
    {
        if (!ByName.TryGetValue(name, out var benchmark))
            throw new ScriptException($"There is no benchmark \"{name}\". There are: {string.Join(", ", ByName.Keys.Order())}.");
        object?[] arguments = [.. benchmark.Method.GetParameters().Select(parameter =>
            argument is null ? parameter.DefaultValue : ScriptCommands.Convert(new Word(argument, false), parameter.ParameterType))];
        var figures = JsonSerializer.SerializeToNode(benchmark.Method.Call(arguments))!.AsObject();
        figures.Insert(0, "name", name);
        Console.WriteLine(figures.ToJsonString());
        // A missing "failed" reads as null and passes, as 0 does; a 2 makes the run fail.
        return (int?)figures["failed"] is null or 0;
    }
}
