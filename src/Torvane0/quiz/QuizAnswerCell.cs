namespace Torvane0.Database.Service;

/// <summary>One answer of a quiz. On the field, a floor switch or a locker taps it for the player.</summary>
// TODO(quiz): its look, and the view that listens to it
public sealed class QuizAnswerCell : Component
{
    public ReactiveProperty<QuizAnswerCellData> Data { get; } = new();
    public Action<QuizAnswerCellData>? Tapped { get; set; }

    public void QuizAnswerCellOnTapped() => Tapped?.Invoke(Data.Value);
}
