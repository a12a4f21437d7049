namespace Torvane0.Ostrel.PhotonMatchingAgent.Script;

/// <summary>One matchmaking step. Subscribe first, then request: it answers once, or ends in a failure.</summary>
public interface IAgentRequest<T>
{
    Observable<T> OnResponse { get; }

    void Request();
}

/// <inheritdoc/>
public sealed class AgentRequest<T>(Action? request, Observable<T> onResponse) : IAgentRequest<T>
{
    public Observable<T> OnResponse => onResponse;

    public void Request()
    {
        if (request is null)
            Debug.LogWarning("Invalid Request");
        else
            request();
    }
}

public static class AgentRequestExtension
{
    /// <summary>Starts the request and waits for its end. No caller tells one failure from another.</summary>
    public static Task<(bool IsSuccess, T? Response)> SendAsync<T>(this IAgentRequest<T> request)
    {
        var answer = new TaskCompletionSource<(bool, T?)>();
        request.OnResponse.Subscribe(response => answer.TrySetResult((true, response)), _ => answer.TrySetResult((false, default)));
        request.Request();
        return answer.Task;
    }
}
