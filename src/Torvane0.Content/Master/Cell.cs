namespace Torvane0.Content;

/// <summary>A value of a master table and the place where it was written.</summary>
public sealed record Cell(string Text, SourceFile Source, int Line, int Column)
{
    public void Error(string message) => Source.Error(Line, Column, message);
}
