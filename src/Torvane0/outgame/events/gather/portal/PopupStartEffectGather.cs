/*
 * Plays a medal event's opening and then leads the player into the event. ShowIfEnable records the
 * showing, then waits in turn for the effect popup, the tutorial and the entrance popup. The
 * effect closes itself by a timer started in OnStart, which lets the sequence move on.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>Opens a medal event, once: its logo, then its tutorial, then its portal.</summary>
public sealed partial class PopupStartEffectGather : BasePopup, IPopupGather
{
    private const float ShowSeconds = 6;
    private const int BgSortingOrder = 990;

    /// <summary>Ends when the last of the three has been closed.</summary>
    public static async Task ShowIfEnable(IPopupGatherPortalDelegate delegateOne, CancellationToken cancellation)
    {
        // A stored time above 0 means this event's opening has already been shown.
        if (GatherEntityExtension.Current is not { } gather || gather.PlayerRow().StartEffecrtShowedAt > 0)
            return;

        cancellation.ThrowIfCancellationRequested();
        // Marked before the popup opens, so a cancel during the sequence does not bring it back.
        // The cancellation check comes earlier, so a call cancelled by then leaves the event
        // unmarked.
        PlayerDatas.GetOrAdd<PlayerGatherEntity>(gather.id).StartEffecrtShowedAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAsync<PlayerGatherEntity>().Forget();
        if (Open<PopupStartEffectGather>() is not { } effect)
            return;

        GAM.I?.PlayOneShotSeAsync("se_dravikfive").Forget();
        await effect.WaitForCloseAsync(cancellation);
        await TutorialType.Gather.ShowPopupAsync(isAlwaysShowButton: true, onClose: null, cancellation);
        cancellation.ThrowIfCancellationRequested();
        // The cast gives both branches a common type; an event without a portal goes straight to
        // its reward track.
        if ((gather.IsPortal() ? PopupGatherPortal.Show(delegateOne) : (BasePopup?)Open<PopupGatherMain>()) is { } entrance)
            await entrance.WaitForCloseAsync(cancellation);
    }

    protected override void OnStart()
    {
        base.OnStart();
        _Title.Text = GatherEntityExtension.Current?.title ?? "メダルイベント";
        _bg.AddComponent(new Canvas { SortingLayer = SortingLayer.UI, SortingOrder = BgSortingOrder });
        // AddTo ties the timer to the popup, so closing early also drops the pending Hide.
        Observable.Timer(TimeSpan.FromSeconds(ShowSeconds)).Subscribe(_ => Hide()).AddTo(this);
    }
}
