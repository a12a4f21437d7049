/*
 * Shows the verdict for a right answer, with the next question's number and the count still to go.
 * Whoever opens it sets Data, and the subscription rewrites the label at each change.
 */
namespace Torvane0.Outgame.Popup;

/// <summary><c>CurrentIndex</c> is the next question's place, from 0.</summary>
public readonly record struct PopupQuizCorrectData(int CurrentIndex, int MaxIndex);

/// <summary>A right answer, and how many questions are left.</summary>
public sealed class PopupQuizCorrect() : PopupQuizJudgment("Correct", "se_quiz_door_open", "se_quiz_correct", "se_quiz_next")
{
    private const int RemainderSize = 48;

    private Label _text = null!;

    public ReactiveProperty<PopupQuizCorrectData> Data { get; } = new();

    protected override float Seconds => 2.2f;

    protected override Node Words() => Column(GoldText("正解！", 64), _text = Outlined(size: Theme.TextTitle)).Gap(0);

    protected override void OnStart()
    {
        // The label must exist before the subscription writes to it; Words creates it during
        // Layout.
        base.OnStart();
        // With index 2 of 5, the text announces question 3 and says 3 are left, the announced one
        // included.
        Data.Subscribe(data => _text.Text =
            $"第{data.CurrentIndex + 1}問\n" + $"クリアまであと{data.MaxIndex - data.CurrentIndex}問".Size(RemainderSize)).AddTo(this);
    }
}
