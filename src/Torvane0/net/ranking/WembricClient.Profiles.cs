using System.Text;

namespace Torvane0.Net;

partial class WembricClient
{
    private const int ProfileTimeOutSeconds = 30;

    /// <summary>Publishes what ranking screens show beside the player's name. A failed upload is only logged.</summary>
    public static async Task UploadParamDataAsync(
        int rankSeason, int rankTotal, string rankingImageId, int exp, int skinId, int attackLeaderBlueId,
        CancellationToken cancellation = default)
    {
        await DebugWaitAsync(cancellation);
        var json = $"""["{exp}","{skinId}","{rankSeason}","{rankTotal}","{attackLeaderBlueId}"]""";
        await AwsAPIClient.PutObject(WembricData.BucketName, Encoding.UTF8.GetBytes(json), $"{rankingImageId}.json", ProfileTimeOutSeconds);
        cancellation.ThrowIfCancellationRequested();
    }

    /// <summary>The profile array of the player with that profile id, or null when there is none to be had.</summary>
    public static async Task<JsonNode?> DownloadParamDataAsync(string fileName, CancellationToken cancellation = default)
    {
        // The id is cut from a name that another player chose.
        if (IsSkipping || !AwsAPIClient.IsPlainName(fileName))
        {
            return null;
        }

        await DebugWaitAsync(cancellation);
        var bytes = await AwsAPIClient.GetObject(WembricData.BucketName, $"{fileName}.json", ProfileTimeOutSeconds);
        cancellation.ThrowIfCancellationRequested();
        return bytes.Length == 0 ? null : JsonNode.Parse(Encoding.UTF8.GetString(bytes));
    }
}
