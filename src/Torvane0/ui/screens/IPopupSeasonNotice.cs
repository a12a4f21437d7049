namespace Torvane0.UI;

/// <summary>Marks PopupSeasonRankResult and PopupNewSeason, which the home screen and the login bonuses wait for.</summary>
public interface IPopupSeasonNotice;
