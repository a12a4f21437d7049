namespace Torvane0.Database.Service;

/// <summary>The phase of the main tutorial and the rows of the feature tutorials.</summary>
public static class TutorialService
{
    public static MainTutorialPhase MainPhase => (MainTutorialPhase)PlayerDatas.PlayerEntity.MainTutorialPhase;

    public static TutorialEntity Get(TutorialType typeKey) => Get(typeKey.ToString());

    /// <summary>The row of a tutorial, or a blank one.</summary>
    public static TutorialEntity Get(string key) => MasterDatas.List<TutorialEntity>().Find(row => row.TypeKey == key) ?? new();
}
