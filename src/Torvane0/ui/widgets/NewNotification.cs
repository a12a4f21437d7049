namespace Torvane0.UI;

/// <summary>Marks the wolf mode as new until it has been played.</summary>
public sealed class NewNotification : BaseRefresher
{
    public override void Refresh() => SetActive(MasterDatas.IsInited && WolfService.GetState() == QuestWolfButtonState.New);

    protected override Node Layout() => Chip("NEW", Theme.Rose);
}
