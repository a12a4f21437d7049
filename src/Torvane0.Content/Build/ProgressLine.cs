namespace Torvane0.Content;

/// <summary>One line that is rewritten in place on a terminal, and left out of logs.</summary>
internal sealed class ProgressLine(TextWriter output)
{
    private const string ClearLine = "\r\e[K";

    private readonly bool _isTerminal = !Console.IsOutputRedirected && !Console.IsErrorRedirected;
    private readonly Lock _lock = new();

    public bool HasReported { get; private set; }

    public void Report(int done, int total)
    {
        lock (_lock)
        {
            HasReported = true;
            if (_isTerminal)
                output.Write($"{ClearLine}Building content {done}/{total}");
        }
    }

    public void End()
    {
        if (HasReported && _isTerminal)
            output.Write(ClearLine);
    }
}
