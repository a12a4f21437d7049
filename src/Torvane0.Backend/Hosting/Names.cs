namespace Torvane0.Backend;

/// <summary>What the backend accepts as a name from outside.</summary>
internal static class Names
{
    private const int MaxIdLength = 64;
    private const int MaxSegmentLength = 128;

    public static bool IsPlayerId(string text) => text.Length is > 0 and <= MaxIdLength && text.All(IsIdCharacter);

    /// <summary>True for "/"-separated names, none hidden, which cannot lead out of the folder that they are joined to.</summary>
    public static bool IsPathInside(string path) => path.Split('/').All(segment =>
        segment.Length is > 0 and <= MaxSegmentLength && segment[0] != '.'
        && !segment.Any(c => char.IsControl(c) || c is '\\' or ':' or '%'));

    private static bool IsIdCharacter(char c) => char.IsAsciiLetterOrDigit(c) || c is '-' or '_';
}
