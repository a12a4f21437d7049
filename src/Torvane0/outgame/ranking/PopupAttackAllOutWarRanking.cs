namespace Torvane0.Outgame.Popup;

// TODO(ranking): the shorter rank line
/// <summary>The ranking of a limited all-out war.</summary>
public sealed class PopupAttackAllOutWarRanking : PopupGPRaceRanking;
