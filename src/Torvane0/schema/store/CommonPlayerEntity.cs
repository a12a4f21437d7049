namespace Torvane0.Database;

/// <summary>A row of a player table.</summary>
public abstract class CommonPlayerEntity : MWEntityMaster
{
    private const string SingleRowKey = "0";

    [Column("id", Default = "1", Reserved = true)] public int Dummy = 1;

    /// <summary>The row's place in its table, renumbered by every save.</summary>
    public int PrimaryKeyId
    {
        get => Dummy;
        set => Dummy = value;
    }

    /// <summary>False until the row has been read from or written to the database.</summary>
    public bool IsSaved { get; set; }

    /// <summary>The key by which rows are found and duplicates refused: the <see cref="KeyAttribute"/> columns joined by "-".</summary>
    public virtual string UniqueId
    {
        get => RowSchema.Of(GetType()).Keys switch
        {
            [] => SingleRowKey,
            [var only] => only.GetKey(this).ToString(),
            var keys => JoinKeys(keys),
        };
        set
        {
            var keys = RowSchema.Of(GetType()).Keys;
            var parts = value.Split('-');
            if (parts.Length < keys.Length)
                return;
            for (var i = 0; i < keys.Length; i++)
                keys[i].SetKey(this, long.TryParse(parts[i], out var key) ? key : 0);
        }
    }

    private string JoinKeys(RowColumn[] keys) => string.Join('-', keys.Select(key => key.GetKey(this)));
}
