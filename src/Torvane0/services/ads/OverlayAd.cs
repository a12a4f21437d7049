namespace Torvane0.Database.Service;

/// <summary>An advert that lies over part of the screen and loads itself.</summary>
public abstract class OverlayAd(AdFormat format, string adUnitId, AdPosition position) : BaseMaxAd(format, adUnitId, position)
{
    public override bool IsReady() => true;

    public override void Hide() => AdUnit.Hide();

    public override void Destroy() => AdUnit.Destroy();

    protected override void OnReported(AdEvent report)
    {
        if (report == AdEvent.Loaded)
            OnSucceeded?.Invoke();
    }
}
