namespace Torvane0.Realtime;

/// <summary>The first value of every message. The comments give the values that follow: to the relay / from the relay.</summary>
internal enum Op
{
    /// <summary>channel / players online</summary>
    Hello,

    /// <summary>nothing / (the relay closes the link)</summary>
    Goodbye,

    /// <summary>nothing / nothing, once all that came before it has been answered</summary>
    Sync,

    /// <summary>nothing / players online</summary>
    JoinLobby,

    /// <summary>a <see cref="JoinRequest"/> / was created, own number, master's number, name, capacity, properties</summary>
    Join,

    /// <summary>- / kind of join, error</summary>
    JoinFailed,

    /// <summary>- / number, nickname, user id, properties. Those already in the room are sent before the answer to a join.</summary>
    PlayerEntered,

    /// <summary>- / number, master's number</summary>
    PlayerLeft,

    /// <summary>nothing / nothing</summary>
    Leave,

    /// <summary>player's number / -</summary>
    Remove,

    /// <summary>player's number / player's number</summary>
    SetMaster,

    /// <summary>player's number or 0 for the room, key, value / writer's number, then the same</summary>
    SetProperty,

    /// <summary>code, receivers, caching, content / code, content, sender's number</summary>
    Event,

    /// <summary>object id, owner's number or 0 for the room, template path / the same</summary>
    Create,

    /// <summary>object id / object id</summary>
    Destroy,

    /// <summary>object id, is buffered, name, arguments / the same</summary>
    Call,

    /// <summary>tick, then pairs of object id and bytes / sender's number, then the same</summary>
    Stream,
}
