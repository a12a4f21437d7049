namespace Torvane0.Outgame;

/// <summary>Totals the points of an all-out war's win.</summary>
public static class AttackAllOutWarResultScoreViewDataExtension
{
    public static int SumPoint(this AttackAllOutWarResultScoreViewData data) =>
        data.ChallengeCountBonus + data.VideoRewardRate * data.WinPt + data.RemainTimeBonus + data.GatherBonus;
}
