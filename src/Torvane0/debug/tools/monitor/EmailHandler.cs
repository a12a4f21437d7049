using MailKit.Net.Smtp;
using MailKit.Security;
using MimeKit;

namespace Torvane0.Debugging;

/// <summary>Sends one plain mail through the configured server, and never without TLS.</summary>
public static class EmailHandler
{
    private const int Port = 587;
    private const int TimeOutMilliseconds = 20_000;

    /// <summary>Blocks until the server has taken the mail, so call it off the main thread.</summary>
    public static void SendEmail(string from, string password, string to, string subject, string body)
    {
        using var message = new MimeMessage { Subject = subject, Body = new TextPart("plain") { Text = body } };
        message.From.Add(MailboxAddress.Parse(from));
        message.To.AddRange(InternetAddressList.Parse(to));

        using var client = new SmtpClient { Timeout = TimeOutMilliseconds };
        client.Connect(AlertMailSettings.Host, Port, SecureSocketOptions.StartTls);
        client.Authenticate(from, password);
        client.Send(message);
        client.Disconnect(quit: true);
    }
}
