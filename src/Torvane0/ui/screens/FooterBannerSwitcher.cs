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

    /// <summary>For callers that repeat themselves: only a change is written, and so logged.</summary>
    public static void Block(bool isBlocked)
    {
        if (I is { } switcher && switcher.IsBlockFooterBanner != isBlocked)
            switcher.IsBlockFooterBanner = isBlocked;
    }

    public void BlockWhileAlive(Component owner)
    {
        IsBlockFooterBanner = true;
        owner.Lifetime.Register(() => IsBlockFooterBanner = false);
    }
}
