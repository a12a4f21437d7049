namespace Torvane0.Database.Extension;

/// <summary>How far the player is in the main tutorial.</summary>
public static class MainTutorialPhaseExtension
{
    // TODO(services): Complete
    public static bool HasCompleted(this MainTutorialPhase phase) => PlayerDatas.PlayerEntity.MainTutorialPhase >= (int)phase;
}
