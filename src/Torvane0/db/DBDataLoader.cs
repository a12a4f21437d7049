namespace Torvane0.Database;

/// <summary>Turns tables into row objects, and completes the launch once they are in the database.</summary>
public static partial class DBDataLoader
{
    public static string GetTableName<T>() where T : MWEntityMaster => RowSchema.TableNameOf(typeof(T));

    /// <summary>Reads the valid rows that pass a filter, in table order. A missing table is a success without rows.</summary>
    public static SqliteResultType TryLoadAll<T>(Func<T, bool>? onValidate, out List<T> rows) where T : MWEntityMaster
    {
        var (result, table) = MasterDatas.GetBaseDao(GetTableName<T>()).GetAllData();
        rows = new List<T>(table.Rows.Count);
        foreach (var stored in table.Rows)
        {
            var row = stored.Construct<T>();
            if (row.IsValid && (onValidate == null || onValidate(row)))
                rows.Add(row);
        }

        return result;
    }

    /// <summary>The valid rows that pass a filter; none when the table cannot be read.</summary>
    public static List<T> LoadAll<T>(Func<T, bool>? onValidate = null) where T : MWEntityMaster
    {
        TryLoadAll(onValidate, out var rows);
        return rows;
    }

    public static BaseMasterEntities<T> Load<T>(Func<T, bool>? onValidate = null) where T : MWEntityMaster =>
        new() { Datas = LoadAll(onValidate) };

    /// <summary>The row with id 1, or null.</summary>
    public static T? LoadOne<T>() where T : MWEntityMaster =>
        MasterDatas.GetBaseDao(GetTableName<T>()).GetDataById(1).Table.Rows.FirstOrDefault()?.Construct<T>();
}
