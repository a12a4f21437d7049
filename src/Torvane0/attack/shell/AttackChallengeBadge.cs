namespace Torvane0.Outgame;

/// <summary>Shows its node while a tab of missions has a reward waiting.</summary>
public sealed class AttackChallengeBadge(TabTypeChallenge tabTypeChallenge) : Component
{
    private const int PeriodFrames = 60;

    protected override void OnStart() =>
        Observable.TimerFrame(0, PeriodFrames).Subscribe(_ => SetActive(tabTypeChallenge.HasNew(ChallengeService.PlayerDic))).AddTo(this);
}
