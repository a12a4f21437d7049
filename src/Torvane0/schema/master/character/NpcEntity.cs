namespace Torvane0.Database;

/// <summary>The name of a computer player.</summary>
[Table("npc")]
public sealed class NpcEntity : CommonMasterEntity
{
    private const int MaxNameLength = 8;

    /// <summary>Computer player's name; a name longer than 8 characters is cut to its first 8.</summary>
    [Column("name")] public string Name { get; set; } = "ろべち";

    /// <summary>Player id shown for the computer player.</summary>
    [Column("player_id")] public string PlayerId { get; init; } = "";

    protected override void OnLoaded(DataRow row) => Name = Name[..Math.Min(Name.Length, MaxNameLength)];
}
