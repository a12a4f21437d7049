namespace Torvane0.Database;

/// <summary>One pet skill.</summary>
[Table("skill")]
public sealed class SkillEntity : CommonUnlockEntity
{
    private static readonly Dictionary<string, SkillType> TypesByName = Enum.GetValues<SkillType>().ToDictionary(type => type.ToString());

    private static readonly Dictionary<TreasureType, SkillType> TypesByTreasure = new()
    {
        [TreasureType.GasMask] = SkillType.gas,
        [TreasureType.RollerSkate] = SkillType.skate,
        [TreasureType.Coin] = SkillType.coin,
        [TreasureType.Skin] = SkillType.rare_skin,
        [TreasureType.Ball] = SkillType.ball,
        [TreasureType.BlueKey] = SkillType.blue_key,
        [TreasureType.BlueFlag] = SkillType.blue_flag,
        [TreasureType.TowerTicket] = SkillType.ticket,
        [TreasureType.TreasureMap] = SkillType.treasure_map,
        [TreasureType.EvolveBook] = SkillType.evolve_book,
        [TreasureType.GatherToken] = SkillType.gather_token,
    };

    [Column("name")] public string Name { get; init; } = "";

    /// <summary>The effect text shown coloured after the name (for example an amount).</summary>
    [Column("color")] public string Colord { get; init; } = "";

    [Column("type")] public string Type { get; init; } = "";

    /// <summary>Effect strength; positive values are shown red, others blue.</summary>
    [Column("param2")] public float Param { get; init; }

    public SkillType SkillType => TypesByName.GetValueOrDefault(Type, SkillType.none);

    public string Text() => Name + (Param > 0 ? Colord.Red() : Colord.Blue());

    /// <summary>Whether this skill changes how often a pick-up item is found.</summary>
    public bool IsSkillMatchTreasureType(TreasureType treasureType) =>
        TypesByTreasure.TryGetValue(treasureType, out var type) && type == SkillType;
}
