/*
 * Works out the signature that a holder of the secret key would send for this request and compares
 * it with the one received. IsValid takes the Authorization header apart, CanonicalRequest
 * rewrites the request as the text that both sides must agree on, and a key derived from the scope
 * signs its hash. The body is never read here: only its hash header enters the text, so a caller
 * that accepts a body must compare the two itself.
 */
using Microsoft.AspNetCore.Http.Features;

namespace Torvane0.Backend;

/// <summary>Checks the Signature Version 4 in a request's Authorization header.</summary>
/// <remarks>The date is signed but not compared with our clock: the game has to work on a device whose clock is wrong.</remarks>
internal sealed class RequestSignature(string accessKey, string secretKey)
{
    public const string Region = "us-east-1";
    public const string BodyHashHeader = "x-amz-content-sha256";
    private const string DateHeader = "x-amz-date";
    private const string Algorithm = "AWS4-HMAC-SHA256";

    public bool IsValid(HttpRequest request)
    {
        // A well-formed header yields exactly seven words: the algorithm, then three names each
        // followed by its value. A missing header yields none and fails the pattern below.
        string[] words = request.Headers.Authorization.ToString().Split([' ', ',', '='], StringSplitOptions.RemoveEmptyEntries);
        if (words is not [Algorithm, "Credential", var credential, "SignedHeaders", var signedHeaders, "Signature", var signature]
            || credential.Split('/') is not [var key, var day, Region, "s3", "aws4_request"]
            || key != accessKey)
        {
            return false;
        }

        string[] scope = [day, Region, "s3", "aws4_request"];
        string requestHash = Convert.ToHexStringLower(SHA256.HashData(Utf8(CanonicalRequest(request, signedHeaders))));
        string signedText = $"{Algorithm}\n{request.Headers[DateHeader]}\n{string.Join('/', scope)}\n{requestHash}";
        // Each result is the key for the next text: the prefixed secret signs the day, that signs
        // the region, then the service, then the terminator. The signed text comes last, so the
        // final result is the signature itself.
        byte[] expected = scope.Append(signedText).Aggregate(Utf8("AWS4" + secretKey), (mac, text) => HMACSHA256.HashData(mac, Utf8(text)));
        return CryptographicOperations.FixedTimeEquals(Utf8(Convert.ToHexStringLower(expected)), Utf8(signature));
    }

    private static string CanonicalRequest(HttpRequest request, string signedHeaders)
    {
        // The client signed the path as it was sent. The decoded Request.Path would give another
        // hash for a key with escaped characters.
        string path = request.HttpContext.Features.GetRequiredFeature<IHttpRequestFeature>().RawTarget.Split('?')[0];
        var query = request.Query
            .Select(field => (Name: Uri.EscapeDataString(field.Key), Value: Uri.EscapeDataString(field.Value.ToString())))
            .OrderBy(field => field.Name, StringComparer.Ordinal)
            .Select(field => $"{field.Name}={field.Value}");
        // Headers follow the client's own order. Each ends in a newline and the join adds another,
        // which makes the blank line required before the list of names.
        var headers = signedHeaders.Split(';').Select(name => $"{name}:{SqueezeSpaces(request.Headers[name].ToString())}\n");
        return string.Join(
            '\n', request.Method, path, string.Join('&', query), string.Concat(headers), signedHeaders, request.Headers[BodyHashHeader]);
    }

    private static string SqueezeSpaces(string value) => string.Join(' ', value.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    private static byte[] Utf8(string text) => Encoding.UTF8.GetBytes(text);
}
