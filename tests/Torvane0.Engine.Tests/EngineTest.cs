namespace Torvane0.Engine.Tests;

/// <summary>An empty world on the virtual clock. A test fails on any logged error that it does not take.</summary>
public abstract class EngineTest : IDisposable
{
    private readonly List<string> _errors = [];

    protected EngineTest()
    {
        GameLoop.Reset(isVirtual: true);
        Rng.Seed(1);
        Log.Written += Record;
    }

    public virtual void Dispose()
    {
        Log.Written -= Record;
        Assert.Empty(_errors);
    }

    /// <summary>The errors logged so far, which then no longer fail the test.</summary>
    protected string[] TakeErrors()
    {
        string[] taken = [.. _errors];
        _errors.Clear();
        return taken;
    }

    private void Record(LogLevel level, string message)
    {
        if (level == LogLevel.Error)
            _errors.Add(message);
    }
}
