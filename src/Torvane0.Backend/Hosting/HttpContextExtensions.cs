namespace Torvane0.Backend;

/// <summary>The replies that the services share. None has an empty body, which the client would take for a failure.</summary>
internal static class HttpContextExtensions
{
    public static Task ReplyAsync(this HttpContext context, JsonObject json) =>
        context.ReplyAsync(Encoding.UTF8.GetBytes(json.ToJsonString()), "application/json");

    public static Task ReplyAsync(this HttpContext context, string text, int status = StatusCodes.Status200OK)
    {
        context.Response.StatusCode = status;
        return context.ReplyAsync(Encoding.UTF8.GetBytes(text), "text/plain; charset=utf-8");
    }

    public static async Task ReplyAsync(this HttpContext context, ReadOnlyMemory<byte> body, string contentType)
    {
        context.Response.ContentType = contentType;
        context.Response.ContentLength = body.Length;
        await context.Response.Body.WriteAsync(body, context.RequestAborted);
    }

    /// <summary>The query value, or the empty text.</summary>
    public static string Query(this HttpContext context, string name) => context.Request.Query[name].ToString();
}
