/*
 * Exercises the backend's object store through the AWS S3 client, checking what it keeps and what
 * it refuses. ConnectAsync gives a Wire that signs requests with the invite's keys, and the tests
 * put objects and read them back through it. A refusal is judged by its error code and, in the
 * first test, by the store being unchanged afterwards.
 */
using Amazon.S3;
using Amazon.S3.Model;

namespace Torvane0.Backend.Tests;

public sealed class ObjectTests : BackendTest
{
    private const string Profile = "wembric/7/params/prd/ann.json";

    [Fact]
    public async Task RefusalsChangeNothing()
    {
        var wire = await ConnectAsync();
        await wire.PutAsync(Profile, "kept");
        // This key may be written but not read: a read of it below must give AccessDenied, so its
        // storage shows only in the file count at the end.
        await wire.PutAsync("pelvo/cs/9/HELP.db", "private");
        (string Code, Func<Task> Request)[] refusals =
        [
            ("SignatureDoesNotMatch", () => wire.PutAsync(Profile, "forged", secretKey: "wrong")),
            ("EntityTooLarge", () => wire.PutAsync(Profile, new string('x', 2000))),
            ("AccessDenied", () => wire.PutAsync("elsewhere/x", "x")),
            ("AccessDenied", () => wire.PutAsync("pelvo/cs/9/deeper/x", "x")),
            ("AccessDenied", () => wire.PutAsync(@"pelvo/cs/9/x\..\..\..\..\keys.json", "x")),
            ("AccessDenied", () => wire.ReadAsync("pelvo/cs/9/../../../../torvane/keys.json")),
            ("AccessDenied", () => wire.ReadAsync("pelvo/cs/9/HELP.db")),
            ("AccessDenied", () => wire.Store().ListObjectsAsync(ObjectEndpoints.Bucket, "pelvo/")),
            ("AccessDenied", () => wire.Store().DeleteObjectAsync(ObjectEndpoints.Bucket, Profile)),
            ("NoSuchKey", () => wire.ReadAsync("wembric/7/params/prd/bob.json")),
        ];
        foreach (var (code, request) in refusals)
        {
            Assert.Equal(code, (await Assert.ThrowsAnyAsync<AmazonS3Exception>(request)).ErrorCode);
        }

        // A plain GET carries no signature, so even an object that the signed client can read must
        // be answered with 403.
        Assert.Equal(HttpStatusCode.Forbidden, (await wire.Http.GetAsync($"/{ObjectEndpoints.Bucket}/{Profile}")).StatusCode);
        Assert.Equal("kept", await wire.ReadAsync(Profile));
        // One file for each of the two accepted puts. A refused put that left anything behind
        // under objects would raise the count.
        Assert.Equal(2, Directory.GetFiles(Path.Combine(Options.DataFolder, "objects"), "*", SearchOption.AllDirectories).Length);
    }

    [Fact]
    public async Task APartOfAnObjectIsThatPart()
    {
        var wire = await ConnectAsync();
        await wire.PutAsync(Profile, "0123456789");
        using var part = await wire.Store().GetObjectAsync(
            new GetObjectRequest { BucketName = ObjectEndpoints.Bucket, Key = Profile, ByteRange = new ByteRange(2, 5) });
        // Both ends of the range are included, so 2 to 5 of "0123456789" gives four characters.
        // Status 206 shows that the range was honoured.
        Assert.Equal((HttpStatusCode.PartialContent, "2345"), (part.HttpStatusCode, await new StreamReader(part.ResponseStream).ReadToEndAsync()));
    }

    [Fact]
    public async Task ABodyOtherThanTheSignedOneIsRefused()
    {
        var wire = await ConnectAsync(Options with
        {
            Middleware = (context, next) =>
            {
                // The body is swapped after the client has signed the request, so the headers
                // still describe "good". Both texts are four bytes long, so the content length
                // agrees and the hash has to reveal the change.
                context.Request.Body = new MemoryStream("evil"u8.ToArray());
                return next(context);
            },
        });

        var error = await Assert.ThrowsAnyAsync<AmazonS3Exception>(() => wire.PutAsync(Profile, "good"));
        Assert.Equal("XAmzContentSHA256Mismatch", error.ErrorCode);
    }
}
