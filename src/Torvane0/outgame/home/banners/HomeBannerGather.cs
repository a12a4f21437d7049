namespace Torvane0.Outgame;

public readonly record struct HomeBannerGatherData(IPopupGatherPortalDelegate? PopupGatherPortalDelegate);

/// <summary>The way into the medal event.</summary>
public sealed class HomeBannerGather() : HomeTile("Icons/Menu/Event", "メダル")
{
    private ImageRefresher? _banner;

    public ReactiveProperty<HomeBannerGatherData> Data { get; } = new();

    public override void Refresh()
    {
        var gather = MasterDatas.FirstUnlocked<GatherEntity>();
        SetActive(gather is not null);
        if (gather is null)
            return;
        _text.Text = Period(gather.StartDateTime, gather.EndDateTime);
        _iconImage.SetActive(GatherService.CanReceiveRewards(gather));
        _banner ??= Picture.Node.AddComponent(new ImageRefresher());
        _banner.RefreshAddressablesAsync(Node, $"Textures/Gather/HomeBanner/{gather.main_image_id:000}/0").Forget();
    }

    protected override void OnTap()
    {
        if (MasterDatas.FirstUnlocked<GatherEntity>() is { } gather && gather.IsPortal())
            PopupGatherPortal.Show(Data.Value.PopupGatherPortalDelegate);
        else
            BasePopup.Open<PopupGatherMain>();
    }
}
