namespace Torvane0.Tests;

/// <summary>A <see cref="GameTest"/> whose profile belongs to a running backend.</summary>
public abstract class ConnectedGameTest : GameTest
{
    protected ConnectedGameTest() => Backend = UseNewBackend();

    protected TestBackend Backend { get; }

    /// <summary>Moves to another device of the same deployment, with a new save loaded and the gate open.</summary>
    protected void UseNewProfile() => UseNewProfileOf(Backend);
}
