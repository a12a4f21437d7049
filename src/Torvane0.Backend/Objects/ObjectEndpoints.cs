/*
 * Answers signed GET, HEAD and PUT requests on the keys of one bucket from files below a folder.
 * HandleAsync checks the signature first, then asks ObjectArea whether the key may be read or
 * written and how large it may grow, and hands over to GetAsync or PutAsync. PutAsync holds the
 * whole body in memory and compares it with the signed hash before it touches the file. Refusals
 * leave through RefuseAsync as a small XML error.
 */
using Microsoft.AspNetCore.Http.Features;

namespace Torvane0.Backend;

/// <summary>The object store: signed get, head and put of the S3 protocol in path style. Nothing can be listed or deleted.</summary>
internal sealed class ObjectEndpoints(string folder, RequestSignature signature)
{
    public const string Bucket = "torvane";

    public void Map(IEndpointRouteBuilder routes) => routes.Map($"/{Bucket}/{{**key}}", HandleAsync);

    private Task HandleAsync(HttpContext context)
    {
        if (!signature.IsValid(context.Request))
        {
            return RefuseAsync(context, StatusCodes.Status403Forbidden, "SignatureDoesNotMatch");
        }

        // A request for the bucket itself has no key. The empty string then matches no area's
        // prefix, so it ends as AccessDenied.
        string key = context.GetRouteValue("key") as string ?? "";
        // A query turns these methods into other operations, such as a listing or a change of access rights.
        var area = context.Request.QueryString.HasValue ? null : ObjectArea.Of(key);
        // A GET in "pelvo/cs/9/" fails the first arm because CanRead is false there, while a PUT
        // passes the second. A null area falls through to the last arm.
        return (context.Request.Method, area) switch
        {
            ("GET" or "HEAD", { CanRead: true }) => GetAsync(context, Path.Combine(folder, key)),
            ("PUT", not null) => PutAsync(context, Path.Combine(folder, key), area.MaxBytes),
            _ => RefuseAsync(context, StatusCodes.Status403Forbidden, "AccessDenied"),
        };
    }

    private static async Task GetAsync(HttpContext context, string path)
    {
        if (!File.Exists(path))
        {
            await RefuseAsync(context, StatusCodes.Status404NotFound, "NoSuchKey");
            return;
        }

        // FileShare.Delete keeps a slow download from barring a delete or rename of the file. The
        // time below is read from the open handle, so it belongs to the bytes being sent even if
        // the path has changed hands meanwhile.
        var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
        var changed = File.GetLastWriteTimeUtc(file.SafeFileHandle);
        await Results.Stream(file, "application/octet-stream", lastModified: changed, enableRangeProcessing: true).ExecuteAsync(context);
    }

    private static async Task PutAsync(HttpContext context, string path, int maxBytes)
    {
        // The buffer is sized from the declared length, so a chunked body without one is refused.
        // The limit is checked before that buffer is allocated.
        if (context.Request.ContentLength is not { } length)
        {
            await RefuseAsync(context, StatusCodes.Status411LengthRequired, "MissingContentLength");
            return;
        }

        if (length > maxBytes)
        {
            await RefuseAsync(context, StatusCodes.Status400BadRequest, "EntityTooLarge");
            return;
        }

        // This has to precede the first read of the body, after which the limit is fixed. The
        // server's own limit may be lower than the 64 MB that a save can take.
        context.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>().MaxRequestBodySize = maxBytes;
        byte[] body = new byte[length];
        await context.Request.Body.ReadExactlyAsync(body, context.RequestAborted);
        // The signature covers this header, not the body, so the comparison is what ties the body
        // to the signature.
        if (context.Request.Headers[RequestSignature.BodyHashHeader] != Convert.ToHexStringLower(SHA256.HashData(body)))
        {
            await RefuseAsync(context, StatusCodes.Status400BadRequest, "XAmzContentSHA256Mismatch");
            return;
        }

        PrivateFile.Replace(path, body);
        context.Response.Headers.ETag = $"\"{Convert.ToHexStringLower(MD5.HashData(body))}\"";
    }

    private static Task RefuseAsync(HttpContext context, int status, string code)
    {
        context.Response.StatusCode = status;
        string error = $"<Error><Code>{code}</Code><Message>{code}</Message></Error>";
        return context.ReplyAsync(Encoding.UTF8.GetBytes(error), "application/xml");
    }
}
