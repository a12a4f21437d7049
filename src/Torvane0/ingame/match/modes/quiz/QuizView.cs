/*
 * Turns the shared quiz run into the view's own data and draws it. Follow answers each change of
 * QuizService.Data with a new end time and new sort keys, and Refresh writes the result to the
 * widgets. OnUpdate notifies the unchanged data again whenever the second changes, so the clock
 * moves without a new shuffle, and it reports the time-up. Taps and the time-up leave through
 * Delegate.
 */
namespace Torvane0.Database.Service;

/// <summary>The question, its answers and its clock.</summary>
public sealed partial class QuizView : Component, IQuizAnswerCellDelegate
{
    private const int DefaultTimeLimit = 60;
    private const int HurrySeconds = 10;
    private const int SortKeys = 100;

    private static readonly TimeSpan AlertPeriod = TimeSpan.FromSeconds(2);

    private long _drawnSecondsLeft;

    public ReactiveProperty<QuizViewData> Data { get; } = new();

    public IQuizViewDelegate? Delegate { get; set; }

    private static long UtcNow => (long)MWUtil.Time.GetUtcNow();

    private long SecondsLeft => Data.Value.AnswerEndTime - UtcNow;

    private bool IsWaiting => Data.Value.AnimState == QuizAnimState.NoAnim;

    public void QuizAnswerCellOnTapped(QuizAnswerCellData data) => Delegate?.QuizAnswerCellOnTapped(Data.Value, data);

    protected override void OnStart()
    {
        // Follow comes first, so that the view's data already holds the run when Refresh is
        // subscribed.
        QuizService.Data.Subscribe(Follow).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
        Observable.Interval(AlertPeriod).Where(_ => IsWaiting && _imageAlertEffect.Node.Active)
            .Subscribe(_ => GAM.I?.PlaySeAsync("se_quiz_alert").Forget()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (!IsWaiting || SecondsLeft == _drawnSecondsLeft)
            return;
        // Zero is still drawn and still open for an answer. Time is up only when the count falls
        // below it, at -1.
        if (SecondsLeft >= 0)
        {
            Data.ForceNotify();
            return;
        }

        Delegate?.QuizViewTimeUp();
        // Leaves NoAnim in the view's own data, so the next frames return at the top and the
        // delegate is told once.
        Data.Value = Data.Value with { AnimState = QuizAnimState.Failed };
    }

    // Every change of the run starts the clock anew and shuffles the answers.
    private void Follow(QuizServiceData run) => Data.Value = new(
        run.CurrentIndex,
        run.QuizFloor,
        run.QuizDetailDatas?.ElementAtOrDefault(run.CurrentIndex) ?? default,
        UtcNow + (run.QuizFloor?.time_limit ?? DefaultTimeLimit),
        run.CanShow,
        Array.ConvertAll(_quizAnswerCells, _ => Rng.Range(0, SortKeys)),
        run.AnimState);

    private void Refresh(QuizViewData data)
    {
        // Noted before the early return below; otherwise a hidden view that is waiting would
        // notify again on every frame.
        _drawnSecondsLeft = SecondsLeft;
        var isShown = data is { CanShow: true, QuizFloor: not null, QuizDetailData.QuizDetail: not null };
        _imageAlertEffect.SetActive(isShown && SecondsLeft <= HurrySeconds);
        SetActive(isShown);
        if (!isShown)
            return;

        var (floor, question) = (data.QuizFloor!, data.QuizDetailData.QuizDetail!);
        (_textTitle.Text, _textFloorTitle.Text, _textProgress.Text) = ($"第{data.Index + 1}問", floor.title, $"あと{floor.goal - data.Index}問");
        _slider.MaxValue = floor.time_limit;
        // A verdict writes neither value, so the clock and the question stay as they were when it
        // fell. Opening shows a full clock and no question yet.
        if (data.AnimState is QuizAnimState.Opening or QuizAnimState.NoAnim)
            (_slider.Value, _textContent.Text) = IsWaiting ? (SecondsLeft, question.question) : (floor.time_limit, "");
        _textSlider.Text = $"{_slider.Value:f0}";
        RefreshPicture(IsWaiting ? question.ImagePath() : "");
        RefreshAnswers(question, data.SiblingIndexs);
    }

    private void RefreshPicture(string path)
    {
        _imageRefresher.Node.Parent!.Active = path.Length > 0;
        _imageRefresher.RefreshAddressablesAsync(Node, path).Forget();
    }

    private void RefreshAnswers(QuizDetailEntity question, int[] sortKeys)
    {
        // Sorts the answers by their keys: keys 70, 10, 40, 20 put answers 1, 3, 2, 0 on places 0
        // to 3. The keys stay in the data, so a redraw keeps the order.
        foreach (var (place, answer) in Enumerable.Range(0, _quizAnswerCells.Length).OrderBy(answer => sortKeys[answer]).Index())
        {
            _quizAnswerCells[place].Delegate = this;
            _quizAnswerCells[place].Data.OnNext(
                new(place, IsWaiting ? question.GetAnswerContent(answer) : "", answer == question.correct_index, sortKeys[answer]));
        }
    }
}
