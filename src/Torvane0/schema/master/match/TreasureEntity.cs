namespace Torvane0.Database;

/// <summary>The relative weights of the pick-up items that treasure boxes give in a match.</summary>
[Table("treasure")]
public sealed class TreasureEntity : CommonUnlockEntity
{
    /// <summary>Smallest treasure count at which the row applies.</summary>
    [Column("param")] public int Param { get; init; }

    /// <summary>Colour text of the row.</summary>
    [Column("color")] public string ColorStr { get; init; } = "";

    /// <summary>Weight of the gas mask.</summary>
    [Column("gas_mask")] public float GasMask { get; init; }

    /// <summary>Weight of the roller skate.</summary>
    [Column("speed_up")] public float SpeedUp { get; init; }

    /// <summary>Weight of the slowing gas.</summary>
    [Column("speed_down")] public float SpeedDown { get; init; }

    /// <summary>Weight of the confusion gas.</summary>
    [Column("confusion")] public float Confusion { get; init; }

    [Column("coin")] public float Coin { get; init; }

    /// <summary>Weight of a rare skin.</summary>
    [Column("skin")] public float Skin { get; init; }

    /// <summary>Weight of a blue ball.</summary>
    [Column("ball")] public float Ball { get; init; }

    /// <summary>Weight of a blue flag.</summary>
    [Column("blue_flag")] public float BlueFlag { get; init; }

    /// <summary>Weight of a tower ticket.</summary>
    [Column("tower_ticket")] public float TowerTicket { get; init; }

    /// <summary>Weight of a pet egg.</summary>
    [Column("egg")] public float Egg { get; init; }

    /// <summary>Weight of a treasure map (used only during the weekday event).</summary>
    [Column("treasure_map")] public float TreasureMap { get; init; }

    /// <summary>Weight of an evolution book (used only during the weekday event).</summary>
    [Column("evolve_book")] public float EvolveBook { get; init; }

    /// <summary>How many times likelier a rare skin is than in the default row, whose weight must not be 0.</summary>
    public float GetSkinRate(TreasureEntity defaultRow) => Skin / defaultRow.Skin;
}
