/*
 * Converts the loosely typed values of a database row into the types that row members declare.
 * Convert picks the rule by target type, and lists go through ToList and ToItem, which call back
 * into Convert for most item types. Strictness differs by type: int and numbered enums throw on a
 * bad cell, while real numbers and enum names fall back to 0.
 */
using System.Collections;

namespace Torvane0.Database;

/// <summary>Converts stored values to the types of row members.</summary>
internal static class Cell
{
    public static string ToText(object? value) => value?.ToString() ?? "";

    /// <summary>A whole number; a cell of any other type is a fault in the data.</summary>
    public static long ToInteger(object? value) => value switch
    {
        int number => number,
        long number => number,
        "True" => 1,
        "False" => 0,
        _ => throw new InvalidCastException($"expected an integer but found {Describe(value)}"),
    };

    /// <summary>Any number; 0 for a cell that holds none.</summary>
    public static double ToReal(object? value) => value switch
    {
        double number => number,
        int number => number,
        long number => number,
        "True" => 1,
        string text when double.TryParse(text, out var number) => number,
        _ => 0,
    };

    /// <summary>
    /// A null cell throws for int, bool and numbered enums, stays null for string, gives 0 for
    /// float, double and long, and gives an empty array or list for those types.
    /// </summary>
    public static object? Convert(object? value, Type type)
    {
        // A long outside the int range wraps instead of throwing: 4294967297 becomes 1.
        if (type == typeof(int))
            return value is int ? value : unchecked((int)ToInteger(value));
        if (type == typeof(string))
            return value is null or string ? value : throw new InvalidCastException($"expected a text but found {Describe(value)}");
        // Among texts only the exact "True" is true, so the text "1" reads as false while the
        // number 1 reads as true.
        if (type == typeof(bool))
            return value is string text ? text == "True" : ToInteger(value) == 1;
        if (type == typeof(float))
            return (float)ToReal(value);
        if (type == typeof(double))
            return ToReal(value);
        if (type == typeof(long))
            return ToLong(value);
        if (type.IsEnum)
            return Enum.ToObject(type, ToInteger(value));
        return ItemTypeOf(type) is { } itemType ? ToList(ToText(value), type, itemType) : value;
    }

    /// <summary>
    /// TryParse also accepts digits, so "7" yields the value 7 even when the enum has no such
    /// member.
    /// </summary>
    public static object ToEnum(object? value, Type type) =>
        Enum.TryParse(type, ToText(value), ignoreCase: true, out var member) ? member : Enum.ToObject(type, 0);

    /// <summary>The element type of an array or list, which is stored as comma-separated text; null for any other type.</summary>
    public static Type? ItemTypeOf(Type type) =>
        type.IsArray && type != typeof(byte[]) ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
        : null;

    /// <summary>
    /// Text is tried as a long first, since a detour through double would lose digits above 2^53. A
    /// stored 2.9 is cut to 2.
    /// </summary>
    private static long ToLong(object? value) => value switch
    {
        long number => number,
        string text when long.TryParse(text, out var number) => number,
        _ => (long)ToReal(value),
    };

    private static object ToList(string text, Type type, Type itemType)
    {
        // Splitting an empty text would give one empty part, and so a list with one item instead
        // of none.
        var parts = text.Length == 0 ? [] : text.Split(',');
        var items = Array.CreateInstance(itemType, parts.Length);
        for (var i = 0; i < parts.Length; i++)
            items.SetValue(ToItem(parts[i], itemType), i);
        if (type.IsArray)
            return items;

        // ItemTypeOf admits only arrays and List types, so here the type has a parameterless
        // constructor and implements IList.
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var item in items)
            list.Add(item);
        return list;
    }

    /// <summary>
    /// Integers in a list are read leniently, unlike a single int cell: "1,x,3" becomes 1, 0, 3.
    /// </summary>
    private static object? ToItem(string text, Type type) =>
        type == typeof(int) ? MWEntityMaster.TryParseInt(text)
        : type.IsEnum ? ToEnum(text, type)
        : Convert(text, type);

    private static string Describe(object? value) => value switch
    {
        null => "NULL",
        string text => $"the text \"{text}\"",
        _ => $"the value {value}",
    };
}
