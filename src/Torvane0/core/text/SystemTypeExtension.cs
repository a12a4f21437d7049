namespace Torvane0.Core;

/// <summary>Display names of row types.</summary>
public static class SystemTypeExtension
{
    /// <summary>The type's name without "Player" and "Entity"; its full name when nothing else is left.</summary>
    public static string ToName(this Type type)
    {
        var fullName = type.ToString();
        var name = fullName.Split('.')[^1].Replace("Player", "").Replace("Entity", "");
        return name.Length > 0 ? name : fullName;
    }
}
