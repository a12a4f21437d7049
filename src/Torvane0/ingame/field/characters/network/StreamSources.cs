namespace Torvane0.Ingame;

/// <summary>The four texts that carry lists inside a character's stream.</summary>
public sealed class StreamSources
{
    /// <summary>"goaled,has key", as in "True,False".</summary>
    public string Race { get; set; } = "";

    /// <summary>The spare skin ids, joined by commas.</summary>
    public string Gati { get; set; } = "";

    /// <summary>"x|y|type|time" for each recent action, joined by commas.</summary>
    public string ActionTimeline { get; set; } = "";

    /// <summary>The x and y of each cell of the route, joined by commas.</summary>
    public string IronBall { get; set; } = "";

    public void SendPhotonSources(StateStream stream)
    {
        stream.SendNext(Race);
        stream.SendNext(Gati);
        stream.SendNext(ActionTimeline);
        stream.SendNext(IronBall);
    }

    public void ReceivePhotonSources(StateStream stream)
    {
        Race = stream.ReceiveNextNonNull<string>() ?? "";
        Gati = stream.ReceiveNextNonNull<string>() ?? "";
        ActionTimeline = stream.ReceiveNextNonNull<string>() ?? "";
        IronBall = stream.ReceiveNextNonNull<string>() ?? "";
    }
}
