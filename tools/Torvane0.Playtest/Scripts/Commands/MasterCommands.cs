using System.Collections;

namespace Torvane0.Playtest;

/// <summary>Master rows that the shipped content has no use for, such as an apology or a suspension.</summary>
internal static class MasterCommands
{
    [ScriptCommand("add-row", "gives this launch one more master row, by members and values: add-row NewsEntity id 9 ImageName season")]
    private static void AddRow(ScriptRun run, string rowClass, Word[] cells)
    {
        if (cells.Length % 2 != 0)
            throw new ScriptException($"{cells[^1]} has no value");
        run.Step(0);
        var list = $"MasterDatas.List<{rowClass}>()";
        var rows = (IList)GameValue.Read(list)!;
        var index = rows.Add(Activator.CreateInstance(rows.GetType().GenericTypeArguments[0]));
        foreach (var cell in cells.Chunk(2))
            GameValue.Write($"{list}[{index}].{cell[0].Text}", cell[1]);
    }
}
