namespace Torvane0.Outgame.Popup;

/// <summary>
/// A popup that asks whether to begin something. The clock stands still while it is open, so that what begins belongs to the day whose
/// price and terms it shows.
/// </summary>
public interface IPopupEntry;
