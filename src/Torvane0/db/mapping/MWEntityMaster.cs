namespace Torvane0.Database;

/// <summary>The root of every master and player row. See <see cref="ColumnAttribute"/> for how a row declares its columns.</summary>
public class MWEntityMaster
{
    /// <summary>The loaders drop a row that is not valid.</summary>
    public virtual bool IsValid => true;

    /// <summary>The integer in a text; 0 when it holds none.</summary>
    public static int TryParseInt(string? value) => int.TryParse(value, out var number) ? number : 0;

    internal void FinishLoad(DataRow row) => OnLoaded(row);

    /// <summary>Runs once the columns are filled from the database, for values derived from them.</summary>
    protected virtual void OnLoaded(DataRow row)
    {
    }
}
