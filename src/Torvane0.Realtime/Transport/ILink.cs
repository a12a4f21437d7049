namespace Torvane0.Realtime;

/// <summary>One end of a connection, as the other end writes to it.</summary>
public interface IOutlet
{
    /// <summary>Reliable messages arrive once and in order; the others may be lost or overtaken.</summary>
    void Send(ReadOnlySpan<byte> message, bool isReliable = true);

    /// <summary>Ends the connection at once.</summary>
    void Close();
}

/// <summary>A client's connection to a relay. What arrives is put into the <see cref="Inbox"/> that it was opened with.</summary>
public interface ILink : IOutlet
{
    /// <summary>Called by every turn of the client's loop: puts what was sent on the wire, and shows that the client is alive.</summary>
    void Flush();
}
