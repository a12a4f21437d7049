namespace Fenmoor.Shared.Extension;

/// <summary>Parses, picks and counts the members of an enumeration.</summary>
public static class EnumExt
{
    /// <summary>A number that names no member does not count.</summary>
    public static bool TryParse<T>(string? s, out T te) where T : struct, Enum => Enum.TryParse(s, out te) && Enum.IsDefined(te);

    public static T Random<T>() where T : struct, Enum => GetLength<T>() > 0 ? Enum.GetValues<T>().GetAtRandom() : default;

    public static int GetLength<T>() where T : struct, Enum => Enum.GetValues<T>().Length;
}
