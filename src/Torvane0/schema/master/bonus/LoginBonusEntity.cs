namespace Torvane0.Database;

/// <summary>One login-bonus campaign.</summary>
[Table("login_bonus")]
public sealed class LoginBonusEntity : CommonUnlockEntity
{
    /// <summary>Address of the video played on the bonus screen when no skin is set.</summary>
    [Column("path_raw_video")] public string PathVideo { get; init; } = "";

    /// <summary>Start-dash bonus for new players.</summary>
    [Column("is_start_dash")] public bool IsStartDash { get; init; }

    /// <summary>Bonus for returning players.</summary>
    [Column("is_come_back")] public bool IsComeBack { get; init; }

    [Column("is_continuous")] public bool IsContinuous { get; init; }

    /// <summary>Below 1: the screen plays the video of <c>path_raw_video</c>.</summary>
    [Column("skin_id")] public int skin_id { get; init; }

    /// <summary>Row 1 is the ordinary daily bonus; every later row is a campaign.</summary>
    public bool IsSpecial => id > 1;
}
