/*
 * Fetches and parses the server's time only to see whether that works, and logs a cause the player
 * can act on if it does not. The URL is not taken from the invite, which only supplies the address
 * for the messages. PlayInWindow therefore starts this after Launch has applied the same invite's
 * settings.
 */
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Text;
using Torvane0.Backend;
using Torvane0.Core;
using Torvane0.Database.ParseManager;
using Torvane0.Engine;
using Torvane0.Net;

namespace Torvane0.Desktop;

/// <summary>Says why a joined backend cannot be played on. The game's own dialog is the same for every cause.</summary>
internal static class InviteCheck
{
    public static async Task ReportAsync(Invite invite)
    {
        try
        {
            // The parsed time is dropped; only a failure matters here.
            MWParseManager.ParseServerTimeData(Encoding.UTF8.GetString(await SharedHttp.DownloadAsync(NTPClient.SERVER_TIME_URL)));
        }
        catch (Exception error)
        {
            // Nothing awaits this task, so an exception that escaped would go unseen. The
            // certificate case must stand before the general one, which would match it too.
            Log.Error(error switch
            {
                HttpRequestException { InnerException: AuthenticationException } =>
                    $"{invite.Address} has another certificate than this invite names. Ask its host for the new invite.json.",
                CryptographicException or FormatException => $"{invite.Address} has other keys than this invite. Ask its host for the new invite.json.",
                _ => $"{invite.Address} does not answer: {error.GetBaseException().Message}",
            });
        }
    }
}
