namespace Torvane0.Backend;

public enum BackendMode
{
    /// <summary>Inside the game's process: plain HTTP on loopback only, with the parameters for playing alone.</summary>
    Embedded,

    /// <summary>For other machines: HTTPS with the deployment's certificate, and an invite in the data folder.</summary>
    Served,
}

/// <summary>How to start a <see cref="BackendHost"/>.</summary>
public sealed record BackendOptions
{
    /// <summary>Holds the deployment: keys, scores, transfer codes and objects. Made at the first start.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The output of the content build; its "served" folder is published.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>Another content build, whose master files are served in place of those in <see cref="ContentFolder"/>.</summary>
    public string? MasterContentFolder { get; init; }

    /// <summary>The client key file of a save that lies beside this backend. Keys that were lost are made again from it.</summary>
    public string? KnownKeyFile { get; init; }

    public BackendMode Mode { get; init; } = BackendMode.Embedded;

    /// <summary>"HOST:PORT". Port 0 takes a free one.</summary>
    public string Listen { get; init; } = "127.0.0.1:0";

    /// <summary>The time that clients are told and that transfer codes expire by.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Replaces the number of players that fills a room, in every mode but survival.</summary>
    public int? RoomSize { get; init; }

    /// <summary>Stretches the first bundle download of this run to about ten real seconds, so that the practice match is played.</summary>
    public bool PaceFirstDownload { get; init; }

    /// <summary>Runs around every request, for tools that watch or disturb the traffic.</summary>
    public Func<HttpContext, RequestDelegate, Task>? Middleware { get; init; }

    /// <summary>Told of each request that failed through a fault of the backend. The lines hold no secret.</summary>
    public Action<string>? OnError { get; init; }

    /// <summary>The set of master files that is served. The content build must have made it.</summary>
    public string MasterVariant => RoomSize is { } size ? $"room-{size}" : Mode == BackendMode.Embedded ? "solo" : "standard";
}
