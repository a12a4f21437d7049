namespace Torvane0.Net;

/// <summary>An object of the store. Its location is a bucket's name, optionally followed by "/" and a folder in that bucket.</summary>
internal readonly record struct StoreObject(string Location, string Name)
{
    private const string Mask = "***";

    public string Bucket => Location.Split('/')[0];

    public string Key => $"{Location}/{Name}"[(Bucket.Length + 1)..];

    /// <summary>A transfer copy is named after the secret transfer code, which must stay out of the log.</summary>
    public string Masked(string line) =>
        Location == DataMigrationData.S3BucketName && Path.GetFileNameWithoutExtension(Name) is { Length: > 0 } code
            ? line.Replace(code, Mask).Replace(Uri.EscapeDataString(code), Mask)
            : line;

    public override string ToString() => $"FileName={Name} Bucket={Location}";
}
