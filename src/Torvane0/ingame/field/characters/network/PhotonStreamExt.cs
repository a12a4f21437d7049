namespace Torvane0.Ingame;

/// <summary>An iron ball in the character stream. <see cref="IronBallParams.Refresh"/> reads the values in this order.</summary>
public static class PhotonStreamExt
{
    public static void SendNextForIronBallParams(this StateStream stream, IronBallParams param)
    {
        stream.SendNext(param.Speed);
        stream.SendNext(param.SpeedChase);
        stream.SendNext(param.SleepTime);
        stream.SendNext(param.IsLoop ? 1 : 0);
        stream.SendNext(param.IronBallId);
        stream.SendNext(param.ChaseState);
        stream.SendNext(param.CurrentIndex);
    }
}
