namespace Torvane0.Database;

/// <summary>The local state of account transfer, a single row.</summary>
[Table("player_data_migration", AutoIncrement = false)]
public sealed class PlayerDataMigrationEntity : CommonPlayerEntity
{
    /// <summary>UUID (version 4) text of this installation of the account.</summary>
    [Column("uuid")] public string Uuid = "";

    /// <summary>User id registered with the transfer service.</summary>
    [Column("user_id")] public string UserId = "";

    /// <summary>Transfer code issued for this account; empty when none.</summary>
    [Column("migration_id")] public string MigrationId = "";

    /// <summary>When the transfer code expires.</summary>
    [Column("expiration_time")] public long ExpirationTime;

    [Column("rd", Reserved = true)] public string Rd = "0";
    [Column("ppx", Reserved = true)] public string Ppx = "0";
}
