namespace Fenmoor.Shared.UI;

/// <summary>Opens the lottery's popups, and can put all that show out of sight for a while.</summary>
public sealed class PopupProvider : PopupStage<PopupProvider>, IPopupProvider
{
    private static readonly int _invalidPopupGroupId = -1;

    private readonly List<List<CanvasGroup>> _controlledPopupGroupList = [];

    /// <summary>Hides the popups that show now. Groups come back in the reverse order of hiding.</summary>
    public bool InvisualizePopupGroup(out int popupGroupIndex)
    {
        popupGroupIndex = _invalidPopupGroupId;
        if (PopupSceneCanvas is null)
            Log.Warning("Canvasがありません");
        List<CanvasGroup> group = [.. Faders.Where(fader => fader.Alpha != 0)];
        if (group.Count == 0)
            return false;

        group.ForEach(fader => SetShown(fader, false));
        popupGroupIndex = _controlledPopupGroupList.Count;
        _controlledPopupGroupList.Add(group);
        return true;
    }

    public void VisualizeCurrentPopupGroup(int popupGroupIndex)
    {
        if (PopupSceneCanvas is null || _controlledPopupGroupList.ElementAtOrDefault(popupGroupIndex) is not { } group)
            return;
        group.ForEach(fader => SetShown(fader, true));
        _controlledPopupGroupList.RemoveAt(popupGroupIndex);
    }
}
