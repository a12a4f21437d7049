namespace Torvane0.Database;

/// <summary>Finds master rows by id.</summary>
public static class CommonMasterEntityExt
{
    /// <summary>The row with an id, or a blank row that carries it.</summary>
    public static T Get<T>(this IReadOnlyList<T> list, int id) where T : CommonMasterEntity, new() =>
        list.FindById(id) ?? new T { id = id };

    /// <summary>The row with an id, or null. Tables load in id order, so a binary search nearly always finds it.</summary>
    public static T? FindById<T>(this IReadOnlyList<T> list, int id) where T : CommonMasterEntity
    {
        var low = 0;
        var high = list.Count;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (list[middle].id < id)
                low = middle + 1;
            else
                high = middle;
        }

        if (low < list.Count && list[low].id == id)
            return list[low];

        for (var i = 0; i < list.Count; i++)
        {
            if (list[i].id == id)
                return list[i];
        }

        return null;
    }
}
