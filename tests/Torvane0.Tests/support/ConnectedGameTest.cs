namespace Torvane0.Tests;

/// <summary>A <see cref="GameTest"/> whose profile belongs to a running backend.</summary>
public abstract class ConnectedGameTest : GameTest
{
    protected ConnectedGameTest()
    {
        Backend = new TestBackend();
        UseNewProfile();
    }

    protected TestBackend Backend { get; }

    public override void Dispose()
    {
        EndProcess();
        Backend.Dispose();
        base.Dispose();
    }

    /// <summary>Moves to another device of the same deployment, with a new save loaded and the gate open.</summary>
    protected void UseNewProfile() => UseNewProfileOf(Backend);
}
