namespace Torvane0.UI;

/// <summary>Shows its node only until the main tutorial reaches a phase.</summary>
public sealed class TutorialComponent(MainTutorialPhase phase) : BaseRefresher
{
    public override void Refresh() => SetActive(!phase.HasCompleted());
}
