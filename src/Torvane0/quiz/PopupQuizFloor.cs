namespace Torvane0.Outgame.Popup;

/// <summary>The floors of the quiz tower.</summary>
public sealed class PopupQuizFloor : BasePopup, IPopupQuiz
{
    // TODO(quiz): the popup
    public static void ShowOnOutgameLaunchIfNeeded() { }
}
