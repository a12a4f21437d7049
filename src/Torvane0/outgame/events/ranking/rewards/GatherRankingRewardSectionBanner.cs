namespace Torvane0.Outgame.Gather;

/// <summary>One of the pictures behind a band's heading.</summary>
public sealed class GatherRankingRewardSectionBanner(GatherRankingRewardSectionType type) : Component
{
    public GatherRankingRewardSectionType Type => type;

    protected override Node Layout() => Picture($"Textures/Outgame/Ranking/Band{(int)type}", GatherKit.BodyWidth, 80).At(Anchor.Bottom);
}
