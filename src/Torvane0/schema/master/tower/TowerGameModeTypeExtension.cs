namespace Torvane0.Database;

/// <summary>What differs between the play modes of the towers.</summary>
public static class TowerGameModeTypeExtension
{
    /// <summary>The first three modes share the plain tower's art.</summary>
    public static string ResourceKey(this TowerGameModeType type) =>
        type is < TowerGameModeType.Cave or TowerGameModeType.End ? nameof(TowerGameModeType.Tower) : type.ToString();

    public static DoorType ToDoorType(this TowerGameModeType type) => type switch
    {
        TowerGameModeType.Tower => DoorType.Tower,
        TowerGameModeType.Ruin => DoorType.Ruin,
        TowerGameModeType.Fortress => DoorType.Fortress,
        TowerGameModeType.Cave => DoorType.Cave,
        TowerGameModeType.Temple => DoorType.Temple,
        TowerGameModeType.Hell => DoorType.Hell,
        _ => DoorType.ExBoss,
    };

    /// <summary>The caption of the gimmick counter beside the timer.</summary>
    public static string MainTimerTitle(this TowerGameModeType type) => type switch
    {
        TowerGameModeType.Cave => "氷像破壊数",
        TowerGameModeType.Temple => "石像解除数",
        TowerGameModeType.Hell => "石柱解除数",
        _ => "バルブ解除数",
    };

    public static bool CanShowTimerWithGimmickCounter(this TowerGameModeType type) =>
        type is TowerGameModeType.Fortress or TowerGameModeType.Cave or TowerGameModeType.Temple or TowerGameModeType.Hell;
}
