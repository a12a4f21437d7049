namespace Torvane0.Database;

/// <summary>The hash record, a single row. It is carried along but never checked.</summary>
[Table("player_hash_info", AutoIncrement = false)]
public sealed class PlayerHashEntity : CommonPlayerEntity
{
    public const string InitialHash = "q7Tn2vXe9LbR";

    /// <summary>The current player-data hash text.</summary>
    [Column("hash")] public string Hash = InitialHash;

    protected override void OnLoaded(DataRow row)
    {
        if (Hash.Length == 0)
            Hash = InitialHash;
    }
}
