namespace Fenmoor.Shared.Extension;

public static class IntegerExtension
{
    /// <summary>Whether that bit is set, the lowest being 0.</summary>
    public static bool HasFlag(this int filter, int index) => index is >= 0 and < 32 && (filter >> index & 1) == 1;
}
