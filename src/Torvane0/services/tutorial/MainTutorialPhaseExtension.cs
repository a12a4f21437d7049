namespace Torvane0.Database.Extension;

/// <summary>How far the player is in the main tutorial.</summary>
public static class MainTutorialPhaseExtension
{
    public static bool HasCompleted(this MainTutorialPhase phase) => TutorialService.MainPhase >= phase;

    /// <summary>Moves forward to a phase and answers whether that was a step. Nothing is saved.</summary>
    public static bool Complete(this MainTutorialPhase phase)
    {
        if (phase.HasCompleted())
            return false;

        PlayerDatas.PlayerEntity.MainTutorialPhase = (int)phase;
        if (phase > MainTutorialPhase.AcceptedPolicy)
            AnaLogType.EventTutorialFinished.LogEvent();
        return true;
    }
}
