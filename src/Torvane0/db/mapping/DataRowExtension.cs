namespace Torvane0.Database;

/// <summary>Typed reads of a <see cref="DataRow"/>.</summary>
public static class DataRowExtension
{
    /// <summary>One column as <typeparamref name="T"/>; its default when the row or the column is missing.</summary>
    public static T? Load<T>(this DataRow? row, string key) =>
        row != null && row.TryGetValue(key, out var value) ? (T?)Cell.Convert(value, typeof(T)) : default;

    /// <summary>A column that holds an enum's name, in any case; 0 when it names nothing.</summary>
    public static T LoadEnum<T>(this DataRow? row, string key) where T : struct, Enum => (T)Cell.ToEnum(row?[key], typeof(T));

    public static T Construct<T>(this DataRow row) where T : MWEntityMaster => (T)RowSchema.Of(typeof(T)).Construct(row);
}
