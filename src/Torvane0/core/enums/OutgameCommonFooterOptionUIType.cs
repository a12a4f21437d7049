namespace Torvane0.Database;

/// <summary>The extra panel that a screen adds to the footer.</summary>
public enum OutgameCommonFooterOptionUIType
{
    None,
    BattlePassNormal,
    BattlePassWolf,
    Tower,
    Gacha,
    BattlePassAttack,
}
