namespace Torvane0.Net;

/// <summary>A ranking line together with the values of that player's profile object.</summary>
public sealed class RankingProfileData(RankingDto dto = default)
{
    public RankingDto Dto { get; set; } = dto;
    public int Exp { get; set; }
    public int SkinId { get; set; }

    /// <summary>The leading monster of the player's attack-mode party.</summary>
    public int AttackBlueId { get; set; }
}
