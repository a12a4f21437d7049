namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Exception;

/// <summary>Ends the response stream of a matchmaking step that failed; it is never thrown.</summary>
public class PhotonRxException(string massage) : System.Exception(massage);

public sealed class PhotonRxDisconnectException(DisconnectCause cause) : PhotonRxException(cause.ToString())
{
    public DisconnectCause Cause => cause;
}

public sealed class PhotonRxFailedException(int code, string msg) : PhotonRxException($"{code} : {msg}")
{
    public int ErrorCode => code;
}
