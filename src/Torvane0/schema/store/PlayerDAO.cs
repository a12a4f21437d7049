using System.Reflection;

namespace Torvane0.Database;

/// <summary>One player table: its definition in SQL and its loaded rows.</summary>
public abstract class PlayerDAO : BaseDao
{
    private readonly Type _rowType;
    private bool _isRemoved;

    protected PlayerDAO(Type rowType)
    {
        _rowType = rowType;
        TableName = RowSchema.TableNameOf(rowType);
    }

    // Read on demand: most tables are not written in a run, and their columns would only slow the launch.
    public List<string> ColumnNameList => field ??= [.. Columns.Select(column => column.Name)];

    /// <summary>The definitions without defaults, which is how values are bound and later columns are added.</summary>
    public List<string> ColumnAttributeList => field ??= [.. Columns.Select(column => AttributeOf(TypeOf(column)))];

    private IReadOnlyList<RowColumn> Columns => RowSchema.Of(_rowType).Columns;

    /// <summary>A copy of the loaded rows.</summary>
    public abstract List<CommonPlayerEntity> GetDatas();

    /// <summary>Empties the loaded rows and leaves the database alone.</summary>
    public abstract void Clear();

    /// <summary>Empties the loaded rows, and has the next save drop the stored ones.</summary>
    public void Remove()
    {
        Clear();
        _isRemoved = true;
    }

    /// <summary>Replaces the loaded rows with the stored ones.</summary>
    public abstract SqliteResultType Load();

    /// <summary>Makes the table hold exactly the loaded rows, or leaves it as it was. An empty list counts only once removed.</summary>
    public bool Save()
    {
        var rows = GetDatas();
        if (rows.Count == 0)
            return !_isRemoved || DropTable() == Succeeded;

        rows.RefreshIds();
        return WriteTogether(() =>
        {
            DatabaseScope.AfterCommit(() => rows.ForEach(row => row.IsSaved = true));
            return Reported(CreateTable(), "createTable失敗") && Reported(WriteRows(rows), "insertData失敗");
        });
    }

    public int CreateTable() => CreateTable(ColumnAttributeList, ColumnNameList);

    /// <summary>Gives an empty table its first row, with every column at its default.</summary>
    public int InsertInitData() => CountAllData() switch
    {
        null => Failed,
        0 => InsertDataBySentence("id", "1"),
        _ => Succeeded,
    };

    /// <summary>Sets up a table that always holds one row. Only its first definition carries the declared defaults.</summary>
    protected bool CreateWithFirstRow()
    {
        var isNew = FetchExistTableState() == ExistTableState.NotExistTable;
        var created = isNew ? CreateTable([.. Columns.Select(AttributeWithDefault)], ColumnNameList) : CreateTable();
        return created == Succeeded && InsertInitData() == Succeeded;
    }

    private static string AttributeOf(EAttributeType type) => type switch
    {
        EAttributeType.PrimaryKey => IntegerPrimaryKeyNotNull,
        EAttributeType.PrimaryKeyAutoincrement => $"INTEGER PRIMARY KEY {Autoincrement} NOT NULL",
        EAttributeType.Integer => IntegerNotNull0,
        EAttributeType.Real => RealNotNull,
        _ => TextNotNull0,
    };

    private string AttributeWithDefault(RowColumn column) => TypeOf(column) is var type and not EAttributeType.PrimaryKey
        ? $"{AttributeOf(type)} DEFAULT {column.Default}"
        : IntegerPrimaryKeyNotNull;

    private EAttributeType TypeOf(RowColumn column) =>
        column != Columns[0] ? column.Kind
        : _rowType.GetCustomAttribute<TableAttribute>() is { AutoIncrement: false } ? EAttributeType.PrimaryKey
        : EAttributeType.PrimaryKeyAutoincrement;

    private int WriteRows(List<CommonPlayerEntity> rows)
    {
        var written = InsertData(ColumnAttributeList, ColumnNameList, [.. Columns.Select(column => rows.ConvertAll(column.GetText))]);
        return written != Succeeded
            ? written
            : Write("trim", connection => connection.ExecuteSql($"DELETE FROM {TableName} WHERE id > {rows.Count};"));
    }

    private bool Reported(int result, string failure)
    {
        if (result != Succeeded)
            DebugService.ShowDebugPop("DBエラー", $"{_rowType.Name} {failure}");
        return result == Succeeded;
    }
}

/// <summary>The table of one row class.</summary>
/// <param name="keep">The rows that a load keeps; null keeps all.</param>
/// <param name="startsWithRow">Whether the table is created at launch with one row of defaults.</param>
public sealed class PlayerDAO<T>(Func<T, bool>? keep = null, bool startsWithRow = false) : PlayerDAO(typeof(T)) where T : CommonPlayerEntity
{
    /// <summary>The live list that features change.</summary>
    public List<T> Datas { get; set; } = [];

    public override List<CommonPlayerEntity> GetDatas() => [.. Datas];

    public override void Clear() => Datas.Clear();

    public override SqliteResultType Load()
    {
        if (startsWithRow && !CreateWithFirstRow())
            return SqliteResultType.ErrorOnExecute;

        var result = DBDataLoader.TryLoadAll(keep, out var rows);
        Datas = rows.Count == 0 ? rows : rows.DistinctByUniqueId();
        foreach (var row in Datas)
            row.IsSaved = true;
        return result;
    }
}
