namespace Torvane0.Outgame.Gather;

/// <summary>Opens the box's list, and wears a badge while the box may be reset. Put it on a button.</summary>
public sealed class ButtonGatherGacha : Component
{
    private static readonly TimeSpan CheckPeriod = TimeSpan.FromSeconds(5);

    private Image _iconNew = null!;

    protected override void OnStart()
    {
        Node.Add(_iconNew = Badge());
        GetComponent<Button>()!.OnClick.RefreshListenerWithSE(() =>
        {
            if (GatherEntityExtension.Current is not null)
                BasePopup.Open<PopupGatherGacha>()?.OnHide = RefreshBadge;
        });
        RefreshBadge();
        Observable.Interval(CheckPeriod).Subscribe(_ => RefreshBadge()).AddTo(this);
    }

    private void RefreshBadge() => _iconNew.IfAlive()?.SetActive(GatherService.CanResetGacha());
}
