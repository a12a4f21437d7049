/*
 * Shows one quiz answer and reports taps on it to a delegate. The owner sets Data, and the
 * subscription made in OnStart redraws the number, colour and text at each change. A tap, from the
 * field or from the button, goes through QuizAnswerCellOnTapped, which hands over the current data
 * and leaves the judging to the delegate.
 */
namespace Torvane0.Database.Service;

/// <summary>An answer at its place in the panel, from 0.</summary>
public readonly record struct QuizAnswerCellData(int Index, string Content, bool IsCorrect, int SiblingIndex);

public interface IQuizAnswerCellDelegate
{
    void QuizAnswerCellOnTapped(QuizAnswerCellData data);
}

/// <summary>One answer of a quiz. On the field, a floor switch or a locker taps it for the player.</summary>
public sealed class QuizAnswerCell : Component
{
    /// <summary>
    /// One colour per index, so Index has to stay within 0 to 3.
    /// </summary>
    private static readonly Color[] Colors = [Theme.Rose, Theme.Flame, Theme.Amber, Theme.Teal];

    private Button _button = null!;
    private Image _disc = null!;
    private Label _textIndex = null!;
    private Label _textContent = null!;

    public ReactiveProperty<QuizAnswerCellData> Data { get; } = new();

    public IQuizAnswerCellDelegate? Delegate { get; set; }

    /// <summary>
    /// Public so that something other than the button can answer; without a delegate the tap is
    /// dropped.
    /// </summary>
    public void QuizAnswerCellOnTapped() => Delegate?.QuizAnswerCellOnTapped(Data.Value);

    protected override Node Layout() => _button = Tappable(ListRow(
        _disc = Picture("UI/Kit/Circle", 52, 52).Holding(_textIndex = Outlined(size: Theme.TextLarge).Filling()),
        _textContent = Outlined().Aligned(Anchor.Left).Growing()).Gap(8).Padded(12, 0).Tall(76));

    protected override void OnStart()
    {
        // The button gets its handler only under this debug switch; otherwise touching the cell
        // does nothing.
        if (DebugService.Quiz.CanTouchQuestionCell)
            _button.OnClick.RefreshListenerWithSE(QuizAnswerCellOnTapped);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(QuizAnswerCellData data)
    {
        // The length pattern also fails on null, which is what Content holds before Data is first
        // set.
        var isMarked = DebugService.Quiz.CanShowCorrectAnswerMarker && data is { IsCorrect: true, Content.Length: > 0 };
        (_textIndex.Text, _disc.Color) = ($"{data.Index + 1}", Colors[data.Index]);
        _textContent.Text = (isMarked ? "*" : "") + data.Content;
    }
}
