namespace Torvane0.Ingame;

/// <summary>A mistake in a map's text. Lines and columns count from 1.</summary>
public sealed class MapException(int line, int column, string problem) : Exception($"{line}:{column}: {problem}")
{
    public int Line => line;
    public int Column => column;
    public string Problem => problem;
}
