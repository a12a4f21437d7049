namespace Torvane0.Outgame.Popup;

/// <summary>The final rank of an ended all-out war.</summary>
public sealed class PopupAttackAllOutWarRankResult : BasePopup
{
    // TODO(ranking): the popup
    public static Task ShowIfEnable() => Task.CompletedTask;
}
