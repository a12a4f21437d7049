namespace Torvane0.Database;

/// <summary>Reads the switches of a skin set offer.</summary>
public static class SkinSetPackEntityExtension
{
    public static bool IsBeginner(this SkinSetPackEntity pack) => pack.is_beginner > 0;
}
