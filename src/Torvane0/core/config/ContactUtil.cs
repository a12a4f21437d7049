namespace Torvane0.Core;

/// <summary>The mail that a player sends to the support desk.</summary>
public static class ContactUtil
{
    public const string NEW_LINE_STRING = "\n";
    public const string CAUTION_STATEMENT = "---------以下の内容はそのままご送信ください---------\n";

    public static string MAIL_ADRESS => ServerSettings.Current.SupportRecipients;

    /// <summary>Opens the mail application with room for a message, followed by what identifies the player and the device.</summary>
    public static void OpenMailer(string csId, string pid, string pidUuidV4, string riid, string? subject = null)
    {
        if (string.IsNullOrEmpty(subject))
        {
            subject = $"{ServerSettings.Current.ProductTitle} お問い合わせ";
        }

        var body = string.Join(
            NEW_LINE_STRING,
            $"\n\n{CAUTION_STATEMENT}\n",
            $"operatingSystem: {Device.OperatingSystem}",
            $"deviceName: {Device.Model}",
            $"pid: {pid}",
            $"pid-uuidv4: {pidUuidV4}",
            $"riid: {riid}",
            $"csid: {csId}",
            $"ver.: {CommonService.CurrentAppVersion}");
        Device.OpenMail($"mailto:{MAIL_ADRESS}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");
    }
}
