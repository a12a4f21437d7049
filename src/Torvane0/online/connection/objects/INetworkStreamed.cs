namespace Torvane0.Online;

/// <summary>A component on the root of a networked object whose state the controller sends to the other clients.</summary>
public interface INetworkStreamed
{
    /// <summary>Writes on the controller, at the send rate and unless it is alone; reads the same values on the others.</summary>
    void OnStream(StateStream stream);
}
