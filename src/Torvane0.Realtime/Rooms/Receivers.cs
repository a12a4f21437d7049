namespace Torvane0.Realtime;

/// <summary>Who gets an event. A sender that is among them gets it back from the relay.</summary>
public enum Receivers { Others, All, Master }

public enum EventCaching
{
    None,

    /// <summary>Players who join later get the event too, after their joined-room notification.</summary>
    AddToRoomCache,
}

/// <summary>Who runs a remote call.</summary>
public enum CallTarget
{
    Others,

    /// <summary>The sender too, inside the call.</summary>
    All,

    /// <summary>The sender too, when the relay sends it back; and players who join later, for as long as the object lives.</summary>
    AllBufferedViaServer,
}
