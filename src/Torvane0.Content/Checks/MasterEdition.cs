namespace Torvane0.Content;

/// <summary>Every table of one variant on one day.</summary>
public sealed class MasterEdition(IReadOnlyList<MasterTable> tables, DateOnly day)
{
    public DateOnly Day => day;

    public IReadOnlyList<MasterTable> Tables => tables;

    /// <summary>Empty for a table that has no file.</summary>
    public IReadOnlyList<MasterRow> Rows(string table) => tables.FirstOrDefault(candidate => candidate.Name == table)?.Rows ?? [];

    /// <summary>Null for an id that no row has.</summary>
    public MasterRow? Find(string table, double id) => Rows(table).FirstOrDefault(row => row.Id == id);
}
