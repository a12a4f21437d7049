/*
 * Creates the match canvas and passes treasure, item and event messages on to popupTreasure,
 * showing nothing when that is null. Once the download is complete, boss stages get a canvas of
 * their own.
 */
namespace Torvane0.Ingame;

partial class CanvasController
{
    /// <summary>Makes the match's canvas. Before the first download only the practice match's is there.</summary>
    public static CanvasController? Generate() => MWResourceCommon.DownloadCompleted
        ? (ThisMatch.IsBoss ? PrefabsType.ExStageCanvas : PrefabsType.IngameCanvas).InstantiateThis<CanvasController>()
        : PrefabsType.RDLCanvas.InstantiateThis<CanvasController>(AssetLoadType.Builtin);

    public void ShowPopupGetTreasure(TreasureType type, int amount, Action? onHide = null) => popupTreasure?.Show(type, amount, onHide);

    public void ShowPopupGetTreasure(TreasureSender sender, bool isMe, Action? onHide = null)
    {
        // The race goal key has no popup, so onHide runs at once and a caller waiting on it can go
        // on.
        if (sender.Treasure.Type == TreasureType.RaceGoalKey)
            onHide?.Invoke();
        else
            popupTreasure?.Show(sender, isMe, onHide);
    }

    public void ShowPopupGetDeadItem(TreasureSender sender) => popupTreasure?.Show(sender, null);

    public void ShowPopupNotification(string message) => popupTreasure?.ShowNotification(message);

    public void ShowPopupGetTreasureRewardByEvent(TreasureReward reward) => popupTreasure?.ShowTreasureRewardByEvent(reward);
}
