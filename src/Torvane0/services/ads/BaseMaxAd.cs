namespace Torvane0.Database.Service;

/// <summary>One advert unit. A caller sets the callbacks before showing it, and they stay until replaced.</summary>
public abstract class BaseMaxAd : IDisposable
{
    protected BaseMaxAd(AdFormat format, string adUnitId, AdPosition position)
    {
        AdUnit = Device.Adverts.Create(format, adUnitId, position);
        AdUnit.Reported += OnReported;
    }

    /// <summary>A video's reward was earned, or a banner has loaded.</summary>
    public Action? OnSucceeded { get; set; }

    /// <summary>A loaded advert could not be displayed.</summary>
    public Action? OnFailed { get; set; }

    public Action? OnClosed { get; set; }

    protected IAdUnit AdUnit { get; }

    public virtual void Load() { }

    public virtual void Show() => AdUnit.Show();

    public abstract bool IsReady();

    public virtual void Hide() { }

    public virtual void Destroy() { }

    public bool ShowIfEnable()
    {
        if (DebugService.Ad.IsForceFailedMaxAd || !IsReady())
            return false;

        Show();
        return true;
    }

    public void Dispose() => AdUnit.Reported -= OnReported;

    protected abstract void OnReported(AdEvent report);
}
