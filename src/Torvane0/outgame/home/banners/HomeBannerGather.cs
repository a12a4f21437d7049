/*
 * Shows the medal event's card, with its term, its picture and a badge for rewards that can be
 * received, while a gather row is unlocked. A tap opens either the portal or the main popup,
 * depending on the event.
 */
namespace Torvane0.Outgame;

/// <summary>
/// Holds what a tap passes on to the portal; until someone sets it, that is null.
/// </summary>
public readonly record struct HomeBannerGatherData(IPopupGatherPortalDelegate? PopupGatherPortalDelegate);

/// <summary>The way into the medal event.</summary>
public sealed class HomeBannerGather() : HomeEventCard("Medal", "メダル")
{
    private ImageRefresher _banner = null!;

    public ReactiveProperty<HomeBannerGatherData> Data { get; } = new();

    public override void Refresh()
    {
        var gather = MasterDatas.FirstUnlocked<GatherEntity>();
        SetActive(gather is not null);
        if (gather is null)
            return;
        _text.Text = EventCard.Period(gather.StartDateTime, gather.EndDateTime);
        _iconImage.SetActive(GatherService.CanReceiveRewards(gather));
        _banner.RefreshAddressablesAsync(Node, $"Textures/Gather/HomeBanner/{gather.main_image_id:000}/0").Forget();
    }

    protected override Node Emblem() => Layers(
        _banner = Node.Create<ImageRefresher>().Sized(EventCard.PictureSize - 8).At(Anchor.Center, 24, -2),
        Node.Create<HomeGatherAppeal>().At(Anchor.Center, -22, 8));

    protected override void OnTap()
    {
        // Looked up again, since the event may have changed after the last refresh. With no
        // unlocked row, the main popup opens, as for an event without a portal.
        if (MasterDatas.FirstUnlocked<GatherEntity>() is { } gather && gather.IsPortal())
            PopupGatherPortal.Show(Data.Value.PopupGatherPortalDelegate);
        else
            BasePopup.Open<PopupGatherMain>();
    }
}
