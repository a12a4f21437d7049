namespace Torvane0.Outgame;

/// <summary>Advertises the wolf mode on the play button until it has been tried.</summary>
public sealed class HomeWolfAppeal : Component
{
    protected override Node Layout() => Chip("人狼 NEW", Theme.Rose).With(new Animator(Motion.Pulse));

    protected override void OnStart() =>
        MasterDatas.OnMasterInited(this, () => SetActive(WolfService.GetState() == QuestWolfButtonState.New));
}
