namespace Torvane0.Engine;

/// <summary>The player's consent to advert tracking, and the identifier that it unlocks.</summary>
public interface ITracking
{
    bool IsAuthorized { get; }

    /// <summary>Empty when the device has none or refuses it.</summary>
    Task<string> GetAdvertisingIdAsync();
}
