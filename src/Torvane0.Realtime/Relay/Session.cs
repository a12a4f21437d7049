namespace Torvane0.Realtime;

/// <summary>One connected client as the relay sees it.</summary>
internal sealed class Session(IOutlet sink)
{
    public IOutlet Sink => sink;

    /// <summary>Null until the client has said hello.</summary>
    public string? Channel { get; set; }

    public bool IsClosed { get; set; }

    public HostedRoom? Room { get; set; }

    /// <summary>The player's number in its room: 1 for the creator, and never given twice.</summary>
    public int Number { get; set; }

    public Profile Profile { get; set; } = new("", "", []);

    public void Send(MessageWriter message) => sink.Send(message.Written);
}
