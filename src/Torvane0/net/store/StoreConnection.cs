/*
 * Wraps the S3 client behind three operations, get, put and head, each of which throws on failure
 * and leaves it to AwsAPIClient to turn that into a result. The object passes itself to the S3
 * configuration as the HTTP client factory, so store traffic runs through SharedHttp.Handler and
 * its certificate rules. AwsAPIClient creates it lazily inside Background.Run and reuses it until
 * Init replaces the connection.
 */
using Amazon.Runtime;
using Amazon.S3;
using Amazon.S3.Model;

namespace Torvane0.Net;

/// <summary>All use of the S3 library, which is slow to load: only worker threads come here, and not before the first request.</summary>
internal sealed class StoreConnection : HttpClientFactory
{
    /// <summary>
    /// This limit applies beside the caller's token, and the shorter one wins: a profile request
    /// allowed 30 seconds still gives up after 20 without a reply.
    /// </summary>
    private static readonly TimeSpan RequestTimeOut = TimeSpan.FromSeconds(20);

    public StoreConnection(ServerSettings settings)
    {
        Credentials = new BasicAWSCredentials(settings.ObjectStoreAccessKey, settings.ObjectStoreSecretKey);
        // With no retries, a failure reaches the caller at once instead of using up its waiting
        // time.
        S3Client = new AmazonS3Client(Credentials, new AmazonS3Config
        {
            ServiceURL = settings.ObjectStoreEndpoint,
            AuthenticationRegion = settings.ObjectStoreRegion,
            ForcePathStyle = true,
            HttpClientFactory = this,
            MaxErrorRetry = 0,
            // The signature already covers the body, and not every S3 service knows the newer checksum trailers.
            RequestChecksumCalculation = RequestChecksumCalculation.WHEN_REQUIRED,
            ResponseChecksumValidation = ResponseChecksumValidation.WHEN_REQUIRED,
        });
    }

    private AWSCredentials Credentials { get; }

    private AmazonS3Client S3Client { get; }

    /// <summary>
    /// The handler is shared with all other requests, so disposing of a client made here must leave
    /// it open.
    /// </summary>
    public override HttpClient CreateHttpClient(IClientConfig clientConfig) =>
        new(SharedHttp.Handler, disposeHandler: false) { Timeout = RequestTimeOut };

    public async Task<(byte[] Bytes, string? Title, string? ContentType)> GetAsync(StoreObject target, CancellationToken cancellation)
    {
        using var response = await S3Client.GetObjectAsync(target.Bucket, target.Key, cancellation);
        // The body is copied in full before the response is disposed of on return, since its
        // stream ends with it.
        return (await ReadFully(response.ResponseStream, cancellation), response.Metadata["title"], response.Headers.ContentType);
    }

    public async Task<AwsAPIClient.AwsResult> PutAsync(StoreObject target, Stream content, CancellationToken cancellation)
    {
        var request = new PutObjectRequest
        {
            BucketName = target.Bucket,
            Key = target.Key,
            InputStream = content,
            CannedACL = S3CannedACL.Private,
            UseChunkEncoding = false,
        };
        await S3Client.PutObjectAsync(request, cancellation);
        // Reached only after an upload that did not throw, so Failed never comes from here.
        return AwsAPIClient.AwsResult.Success;
    }

    public async Task<(DateTime LastModified, long Size)> HeadAsync(StoreObject target, CancellationToken cancellation)
    {
        var response = await S3Client.GetObjectMetadataAsync(target.Bucket, target.Key, cancellation);
        return (response.LastModified ?? default, response.ContentLength);
    }

    private static async Task<byte[]> ReadFully(Stream stream, CancellationToken cancellation)
    {
        using var buffer = new MemoryStream();
        await stream.CopyToAsync(buffer, cancellation);
        return buffer.ToArray();
    }
}
