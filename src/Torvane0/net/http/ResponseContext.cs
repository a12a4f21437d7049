/*
 * Holds a reply in one of two forms, fixed by the constructor used: body bytes, or a ready value
 * with status 200. GetResponseAs casts the ready value to the wanted type, or has ReadBody decode
 * the bytes anew on each call.
 */
using System.Text;

namespace Torvane0.Plugins.Network;

/// <summary>One received reply.</summary>
public sealed class ResponseContext
{
    private readonly byte[] bytes = [];
    /// <summary>
    /// Kept apart from the value, so that a ready null is not taken for a byte body.
    /// </summary>
    private readonly bool hasValue;
    private readonly object? value;

    public ResponseContext(byte[] bytes, long statusCode, Dictionary<string, string> responseHeaders)
    {
        this.bytes = bytes;
        StatusCode = statusCode;
        ResponseHeaders = responseHeaders;
    }

    /// <summary>A successful reply made from a ready value.</summary>
    public ResponseContext(object? value, Dictionary<string, string>? header)
    {
        this.value = value;
        hasValue = true;
        StatusCode = (long)System.Net.HttpStatusCode.OK;
        ResponseHeaders = header ?? [];
    }

    public long StatusCode { get; }
    public Dictionary<string, string> ResponseHeaders { get; }

    public byte[] GetRawData() => bytes;

    /// <summary>The body as a string, a byte array or a <see cref="JsonNode"/>.</summary>
    public T GetResponseAs<T>() => (T)(hasValue ? value : ReadBody(typeof(T)))!;

    /// <summary>
    /// Types are matched exactly; any other gives null, on which the cast in GetResponseAs throws
    /// for a type such as int.
    /// </summary>
    private object? ReadBody(Type type) =>
        type == typeof(byte[]) ? bytes
        : type == typeof(string) ? Encoding.UTF8.GetString(bytes)
        : type == typeof(JsonNode) ? JsonNode.Parse(Encoding.UTF8.GetString(bytes))
        : null;
}
