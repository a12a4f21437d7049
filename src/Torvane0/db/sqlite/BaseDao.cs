/*
 * Adds whole-table reads, a lookup by id and a drop to the shared table access, each acting on the
 * current TableName.
 */
namespace Torvane0.Database;

/// <summary>Reads and drops one table. A table that does not exist reads as empty.</summary>
public class BaseDao : AbstractDAO
{
    public (SqliteResultType Result, DataTable Table) GetAllData() => Read($"SELECT * FROM {TableName};");

    public (SqliteResultType Result, DataTable Table) GetDataById(int id) => Read($"SELECT * FROM {TableName} WHERE id = {id};");

    public int DropTable() => Write("drop", connection => connection.ExecuteSql($"DROP TABLE IF EXISTS {TableName};"));

    /// <summary>
    /// A missing table gives success with no rows; a failed read gives its error stage and the same
    /// empty table.
    /// </summary>
    private (SqliteResultType, DataTable) Read(string query)
    {
        var table = new DataTable();
        var result = Run("read", scope =>
        {
            if (Exists(scope.Connection))
                table = scope.Connection.Query(query);
        });
        return (result, table);
    }
}
