namespace Torvane0.Outgame.Popup;

/// <summary>The verdict on an answer.</summary>
// TODO(quiz): the door animation, its sounds and each verdict's own look
public abstract class PopupQuizJudgment : BasePopup
{
    protected override Node Layout() => PopupFrame(new Node());
}

/// <summary><c>CurrentIndex</c> is the next question's place, from 0.</summary>
public readonly record struct PopupQuizCorrectData(int CurrentIndex, int MaxIndex);

public sealed class PopupQuizCorrect : PopupQuizJudgment
{
    public ReactiveProperty<PopupQuizCorrectData> Data { get; } = new();
}

public sealed class PopupQuizIncorrect : PopupQuizJudgment;

public sealed class PopupQuizTimeUp : PopupQuizJudgment;

public sealed class PopupQuizClear : PopupQuizJudgment;
