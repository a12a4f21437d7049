namespace Torvane0.Plugins.Network;

/// <summary>
/// GET and form POST with a time-out in seconds. It never retries, logs or shows anything: a time-out is an
/// <see cref="OperationCanceledException"/>, any other failure an <see cref="HttpRequestException"/>.
/// </summary>
public static class NetworkClient
{
    public const int DefaultTimeOut = 30;

    public static async Task<T> Get<T>(string url, CancellationToken cancellationToken = default, int timeout = 0)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, url);
        return (await SendAsync(request, cancellationToken, timeout)).GetResponseAs<T>();
    }

    public static async Task<T> Post<T>(
        string url, IEnumerable<KeyValuePair<string, string>> form, CancellationToken cancellationToken = default, int timeout = 0)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, url) { Content = new FormUrlEncodedContent(form) };
        return (await SendAsync(request, cancellationToken, timeout)).GetResponseAs<T>();
    }

    public static async Task<ResponseContext> SendAsync(
        HttpRequestMessage request, CancellationToken cancellationToken = default, int timeout = 0)
    {
        await MainThread.Switch();

        // Real seconds: a virtual frame clock stands still while a request is pending, and would never end a silent one.
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        limit.CancelAfter(TimeSpan.FromSeconds(timeout == 0 ? DefaultTimeOut : timeout));
        return await Background.Run(() => ExchangeAsync(request, limit.Token));
    }

    /// <summary>A success is a 2xx status with a body.</summary>
    public static void ValidateResponse(HttpResponseMessage response, byte[]? body)
    {
        response.EnsureSuccessStatusCode();
        if (body is null or [])
        {
            var message = body is null ? "response downloadHandler is null" : "response text is null or empty";
            throw new HttpRequestException(message, null, response.StatusCode);
        }
    }

    private static async Task<ResponseContext> ExchangeAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        using var response = await SharedHttp.SendAsync(request, cancellationToken);
        var body = await SharedHttp.ReadBodyAsync(response, cancellationToken);
        ValidateResponse(response, body);

        var headers = response.Headers.Concat(response.Content.Headers)
            .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
        return new ResponseContext(body, (long)response.StatusCode, headers);
    }
}
