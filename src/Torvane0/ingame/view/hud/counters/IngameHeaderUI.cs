namespace Torvane0.Ingame;

/// <summary>Holds the HUD's read-outs, which give way to the result and come back for watching.</summary>
public sealed class IngameHeaderUI : BaseRefresher
{
    public override void Refresh() => SetActive(!IngameService.IsResultShown || IngameCharaService.IsWatchModeNow);

    protected override void OnStart()
    {
        base.OnStart();
        GlobalEventDispatcher.RegisterFor(this, DispatchEventType.RefreshIngameHeaderUI, _ => Refresh());
    }
}
