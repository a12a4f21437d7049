namespace Torvane0.Outgame.Popup;

/// <summary>A wrong answer: a monster waits behind the door.</summary>
public sealed class PopupQuizIncorrect() : PopupQuizJudgment("Incorrect", "se_quiz_door_open", "se_quiz_incorrect")
{
    protected override Node Words() => Outlined("ざんねん…", 64).Tinted(Theme.Flame);
}
