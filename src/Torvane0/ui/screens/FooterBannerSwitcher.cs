namespace Torvane0.UI;

/// <summary>Lets a popup keep the footer's banner advert away while it is open.</summary>
public sealed class FooterBannerSwitcher : MWSingletonMonoBehaviour<FooterBannerSwitcher>
{
    public bool IsBlockFooterBanner
    {
        get;
        set
        {
            Debug.Log($"isBlockFooterBanner: {value}");
            field = value;
        }
    }

    public void BlockWhileAlive(Component owner)
    {
        IsBlockFooterBanner = true;
        owner.Lifetime.Register(() => IsBlockFooterBanner = false);
    }
}
