namespace Torvane0.Database;

/// <summary>Lookups and upkeep of lists of player rows.</summary>
public static class CommonPlayerEntityExtension
{
    /// <summary>The first row with a key, or a new one that carries it. The new row is not added to the list.</summary>
    public static T Get<T>(this IReadOnlyList<T> list, params ReadOnlySpan<int> ids) where T : CommonPlayerEntity, new()
    {
        var keys = RowSchema.Of(typeof(T)).Keys;
        if (keys.Length != ids.Length)
            return list.Get(Join(ids));

        for (var i = 0; i < list.Count; i++)
        {
            if (HasKey(list[i], keys, ids))
                return list[i];
        }

        var row = new T();
        for (var i = 0; i < keys.Length; i++)
            keys[i].SetKey(row, ids[i]);
        return row;
    }

    /// <inheritdoc cref="Get{T}(IReadOnlyList{T}, ReadOnlySpan{int})"/>
    public static T Get<T>(this IReadOnlyList<T> list, string id) where T : CommonPlayerEntity, new() =>
        list.FindByKey(id) ?? new T { UniqueId = id };

    public static T? FindByKey<T>(this IReadOnlyList<T> list, string uniqueId) where T : CommonPlayerEntity
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i].UniqueId == uniqueId)
                return list[i];
        }

        return null;
    }

    /// <summary>Numbers the rows from 1 in list order.</summary>
    public static void RefreshIds<T>(this IReadOnlyList<T> list) where T : CommonPlayerEntity
    {
        for (var i = 0; i < list.Count; i++)
            list[i].PrimaryKeyId = i + 1;
    }

    /// <summary>The first row of each key; rows without a key are dropped.</summary>
    public static List<T> DistinctByUniqueId<T>(this IEnumerable<T> list) where T : CommonPlayerEntity
    {
        var seen = new HashSet<string>();
        return [.. list.Where(row => row.UniqueId is { } key && seen.Add(key))];
    }

    private static string Join(ReadOnlySpan<int> ids) => ids is [var id] ? id.ToString() : string.Join('-', ids.ToArray());

    private static bool HasKey(CommonPlayerEntity row, RowColumn[] keys, ReadOnlySpan<int> ids)
    {
        for (var i = 0; i < keys.Length; i++)
        {
            if (keys[i].GetKey(row) != ids[i])
                return false;
        }

        return true;
    }
}
