namespace Torvane0.Database;

/// <summary>One term of the blue-ball gacha; the current term is the first active row.</summary>
[Table("blue_ball_gacha_term")]
public sealed class BlueBallGachaTermEntity : CommonUnlockEntity
{
    /// <summary>Number of the home-screen banner image.</summary>
    [Column("banner_id")] public int HomeBannerId { get; init; }

    /// <summary>Number of the header image on the gacha screen.</summary>
    [Column("header_id")] public int GachaTopBannerId { get; init; }

    /// <summary>Whether the player's balls are reset when the term changes; carried by the row, no rule of the client reads it.</summary>
    [Column("reset_ball")] public bool IsResetBallWithChangeTerm { get; init; }
}
