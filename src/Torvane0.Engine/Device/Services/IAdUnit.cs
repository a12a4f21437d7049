namespace Torvane0.Engine;

/// <summary>One advert slot. A full-screen one is loaded before each show; a banner loads itself.</summary>
public interface IAdUnit
{
    event Action<AdEvent>? Reported;

    bool IsReady { get; }

    void Load();

    void Show();

    void Hide();

    void Destroy();
}

public enum AdEvent
{
    Loaded,
    LoadFailed,
    Displayed,
    DisplayFailed,
    Clicked,
    Rewarded,
    Hidden,
}
