using System.Net;

namespace Torvane0.Realtime;

/// <summary>How to start a <see cref="RelayServer"/>.</summary>
/// <param name="Address">Port 0 takes a free one.</param>
/// <param name="Key">What a client must show to connect.</param>
public sealed record RelayOptions(IPEndPoint Address, string Key)
{
    /// <summary>A peer that is silent for this long has left.</summary>
    public TimeSpan Timeout { get; init; } = Udp.DefaultTimeout;

    public int MaxConnections { get; init; } = 4000;

    /// <summary>A peer that sends more is dropped. A master that streams a hundred objects needs a sixteenth of it.</summary>
    public int MaxBytesPerSecond { get; init; } = 4 * 1024 * 1024;

    /// <summary>Whose seconds that allowance is counted in.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Told of a fault of the relay itself.</summary>
    public Action<Exception>? OnError { get; init; }

    public override string ToString() => Address.ToString();
}
