namespace Torvane0.Backend;

/// <summary>The server's time and whether the service is in maintenance.</summary>
internal sealed class TimeEndpoint(TimeProvider clock, ReplyCipher cipher, Deployment deployment)
{
    public const string Route = "/api/ast";

    public void Map(IEndpointRouteBuilder routes) => routes.MapGet(Route, context => context.ReplyAsync(new JsonObject
    {
        ["st"] = cipher.Encipher((clock.GetUtcNow().ToUnixTimeMilliseconds() / 1000.0).ToString()),
        ["mn"] = deployment.Maintenance,
    }));
}
