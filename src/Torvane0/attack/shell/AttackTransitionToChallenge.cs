namespace Torvane0.Outgame;

/// <summary>Makes its button open the attack missions of one kind.</summary>
public sealed class AttackTransitionToChallenge(ChallengeAttackType challengeAttackType) : Component
{
    protected override void OnStart() => GetComponent<Button>()!.OnClick.RefreshListenerWithSE(
        () => OutgameScreenType.Challenge.TransitionWithParams([0, (int)challengeAttackType]));
}
