using System.Globalization;
using Microsoft.Extensions.Primitives;

namespace Torvane0.Backend;

/// <summary>The fields of a score request, from its query or form. Reading a missing or unfit one throws a FormatException.</summary>
internal sealed class ScoreRequest(Func<string, StringValues> fields)
{
    public const int ServiceId = 7;
    private const int MaxNameLength = 128;
    private const int MaxPageLength = 1000;

    public int EventId => Positive("mwid") == ServiceId ? Positive("evid") : throw new FormatException();

    public Entrant Entrant => new(EventId, Text("uid", Names.IsPlayerId));

    public string Name => Text("name", name => name.Length <= MaxNameLength && !name.Contains('\0'));

    public string Token => Text("mwtn");

    /// <summary>The places "min" to "max", counted from 1.</summary>
    public (int Skip, int Take) Page => (Positive("min") - 1, Math.Clamp(Positive("max") - Positive("min") + 1, 0, MaxPageLength));

    public static async Task<ScoreRequest> ReadAsync(HttpRequest request)
    {
        if (!request.HasFormContentType)
        {
            return new ScoreRequest(name => request.Query[name]);
        }

        try
        {
            var form = await request.ReadFormAsync();
            return new ScoreRequest(name => form[name]);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // Cut, too long, or in an encoding that nobody reads: each has an exception of its own.
            throw new FormatException("The form cannot be read.", error);
        }
    }

    /// <summary>The whole part of the score in the proof, which is the token, a comma and the score, enciphered.</summary>
    public long ProvenScore(ReplyCipher cipher) =>
        cipher.Decipher(Text("mws"))?.Split(',') is [var token, var text]
        && token == Token
        && double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double score)
        && double.IsFinite(score) && score >= 0
            ? long.CreateSaturating(score)
            : throw new FormatException();

    private int Positive(string name) => int.TryParse(Text(name), out int value) && value > 0 ? value : throw new FormatException();

    private string Text(string name, Func<string, bool>? isFit = null) =>
        fields(name) is [{ Length: > 0 } text] && isFit?.Invoke(text) != false ? text : throw new FormatException();
}
