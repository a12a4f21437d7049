namespace Torvane0.Database.Service;

/// <summary>Drives one run of a quiz floor. Its data outlives the scene, so a retry goes on at the failed question.</summary>
public sealed partial class QuizService : Component, IQuizViewDelegate, IPopupQuizGameOverDelegate
{
    public static ReactiveProperty<QuizServiceData> Data { get; } = new();

    public IQuizServiceDelegate? Delegate { get; set; }

    private static QuizTermEntity? CurrentTerm => MasterDatas.List<QuizTermEntity>().Find(term => MasterDatas.IsUnlock(term));

    /// <summary>Draws the questions of a floor, counted from 1 in table order.</summary>
    public static QuizServiceData GetCurrentQuizServiceData(int currentFloor)
    {
        if (CurrentTerm is not { } term || MasterDatas.List<QuizEntity>().FindById(term.main_id) is not { } quiz)
            return default;

        var floorIds = quiz.quiz_floor_ids.IntArray();
        var floors = MasterDatas.List<QuizFloorEntity>().Where(row => floorIds.Contains(row.id));
        if (floors.ElementAtOrDefault(currentFloor - 1) is not { } floor)
            return default;

        var candidates = MasterDatas.List<QuizDetailEntity>().FindAll(question => question.quiz_group_id == floor.quiz_group_id);
        var drawn = candidates.GetRandoms(null, Math.Min(floor.goal, candidates.Count));
        return new() { QuizFloor = floor, QuizDetailDatas = [.. drawn.Select((question, i) => new QuizDetailData(i, question))] };
    }

    /// <summary>Stamps the floor as played, which uses up its free try of the day.</summary>
    public void SaveLastChallengedAt()
    {
        if (CurrentTerm is not { } term)
            return;

        PlayerDatas.GetOrAdd<PlayerQuizFloorEntity>(term.id, TowerService.CurrentFloor).LastChallengedAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.SaveAsync<PlayerQuizFloorEntity>().Forget();
    }

    public void PopupQuizGameOverVideoButtonTapped() => Delegate?.QuizServiceRetryTapped();

    public void PopupQuizGameOverCloseButtonTapped() => Delegate?.QuizServiceGoHomeTapped();

    protected override void OnStart() => Scene.Find<QuizView>(includeInactive: true)?.Delegate = this;
}
