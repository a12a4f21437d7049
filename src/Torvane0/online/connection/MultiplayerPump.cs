namespace Torvane0.Online;

/// <summary>Drives the multiplayer client from the frame loop: arrivals in the update, streams and sending after it.</summary>
internal sealed class MultiplayerPump : MWSingletonMonoBehaviour<MultiplayerPump>
{
    private readonly RealtimeClient _client = Multiplayer.Client;
    private int _streamCredit;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The others then learn at once that this player has gone, instead of after a time-out.
        App.Quitting += _client.Dispose;
    }

    protected override void OnUpdate()
    {
        if (GameLoop.IsVirtual)
            _client.Settle();
        _client.Dispatch();
    }

    protected override void OnLateUpdate()
    {
        _streamCredit += Multiplayer.SendRate;
        if (_streamCredit >= Time.StepsPerSecond)
        {
            _streamCredit %= Time.StepsPerSecond;
            _client.SendStreams();
        }

        _client.Flush();
    }

    protected override void OnDestroy()
    {
        App.Quitting -= _client.Dispose;
        _client.Dispose();
    }
}
