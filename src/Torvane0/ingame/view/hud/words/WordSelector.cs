/*
 * Works as a small state machine on _curState. A press sets ReadyToShow; a release in that state
 * says the current word, while OnUpdate counts the held time down and opens the list after 0.4
 * seconds. Opening moves the state to Show, so the release that ends a long press says nothing.
 * _targetEmotionWord holds the word to be said, and OnCreate loads it and the listed words.
 */
namespace Torvane0.Ingame;

/// <summary>The chat button: a tap says the current word, and a long press opens the other chosen words to swap with.</summary>
[Prefab(PrefabsType.WordSelector)]
public sealed partial class WordSelector : BaseRefresher
{
    private const float LONG_TAP_TIME = 0.4f;
    private static readonly EmotionWordEntity Help = new(SpeakBalloon.HelpText);

    private State _curState = State.Hide;
    private float _longTapTime = LONG_TAP_TIME;
    private EmotionWordEntity _targetEmotionWord = new();
    private bool _hasWords;

    private enum State { ReadyToShow, Show, Hide }

    /// <summary>
    /// A null Me still shows the button; an infected player or an empty word list hides it.
    /// </summary>
    public override void Refresh() => SetActive(_hasWords && ThisMatch.Me is not { IsInfection: true });

    public void Show() => SetListOpen(true);

    public void Hide() => SetListOpen(false);

    public void OnPointerDown(PointerEvent eventData)
    {
        // Closing sets the state to Hide, so the release of this same press says nothing.
        if (_curState == State.Show)
            Hide();
        else
            _curState = State.ReadyToShow;
    }

    public void OnPointerUp(PointerEvent eventData)
    {
        // Reset before the early return, so the press after a long one also starts from the full
        // 0.4 seconds.
        _longTapTime = LONG_TAP_TIME;
        if (_curState != State.ReadyToShow)
            return;

        _curState = State.Hide;
        // The challenge counts the word only if PlaySignal returns true.
        if (MasterDatas.IsUnlock(_targetEmotionWord) && ThisMatch.Me is { } me && me.PlaySignal(_targetEmotionWord))
            AddChallengeScoreIfNeeded();
    }

    /// <summary>The tapped word and the current one change places, for this match only.</summary>
    public void OnTapWord(WordButton slot)
    {
        if (_curState != State.Show)
            return;

        // Taken first, because slot.Show overwrites slot.Word.
        var tapped = slot.Word;
        slot.Show(_targetEmotionWord);
        RefreshCurWordBtn(_targetEmotionWord = tapped);
    }

    protected override void OnCreate()
    {
        _trigger.Up.AddListener(OnPointerUp);
        _trigger.Down.AddListener(OnPointerDown);
        _buttonClose.OnClick.RefreshListenerWithSE(Hide);
        foreach (var slot in _slots)
            slot.Button.OnClick.RefreshListenerWithSE(() => OnTapWord(slot));

        var words = LoadChosenWords();
        SetActive(_hasWords = words.Count > 0);
        if (!_hasWords)
            return;

        RefreshCurWordBtn(_targetEmotionWord = words[0]);
        for (var index = 1; index < words.Count; index++)
            RefreshListedWordBtn(words[index], index);

        // Only the face of the button turns to HELP! for a dead player. _targetEmotionWord is
        // untouched, so its word comes back on a later refresh once he is up.
        if (ThisMatch.IsFive)
            this.EveryFrames(60, () => RefreshCurWordBtn(ThisMatch.Me is { IsDead: true } ? Help : _targetEmotionWord));

        SetBtnsEnable(false);
    }

    protected override void OnUpdate()
    {
        if (IngameService.IsResultShown)
            Node.Destroy();
        else if (_curState == State.ReadyToShow && (_longTapTime -= Time.Delta) <= 0)
            Show();
    }

    // Its animator starts again from the closed list when the widget comes back.
    protected override void OnDisable()
    {
        (_curState, _longTapTime) = (State.Hide, LONG_TAP_TIME);
        SetBtnsEnable(false);
    }

    private static List<EmotionWordEntity> LoadChosenWords()
    {
        EmotionWordService.RestoreIfEnable(EmotionWordUseCaseType.For100);
        EmotionWordService.RestoreIfEnable(EmotionWordUseCaseType.ForV);
        EmotionWordService.RestoreIfEnable(EmotionWordUseCaseType.ForWolf);
        // A chosen id that master data does not know becomes an entity with just that id, so the
        // list keeps its length and order.
        return EmotionWordService.GetSelecteds(ThisMatch.Mode.ToEmotionWordUseCaseType())
            .ConvertAll(chosen => MasterDatas.List<EmotionWordEntity>().FindById(chosen.WordId) ?? new() { id = chosen.WordId });
    }

    private void SetListOpen(bool isOpen)
    {
        var state = isOpen ? State.Show : State.Hide;
        // Without the state check, a repeated call would play the same clip again.
        if (!Node.Active || _curState == state)
            return;

        _curState = state;
        SetBtnsEnable(isOpen);
        _animator.Play(isOpen ? "Show" : "Hide");
    }

    private void RefreshCurWordBtn(EmotionWordEntity emo) => _current.Show(emo);

    private void RefreshListedWordBtn(EmotionWordEntity emo, int index)
    {
        // Word 0 is on the current button, so word 1 goes to _slots[0]. Words beyond the last slot
        // are left out.
        if (index > _slots.Length)
            return;

        _slots[index - 1].SetActive(true);
        _slots[index - 1].Show(emo);
    }

    /// <summary>
    /// Both flags change together, so a closed list neither reacts to taps nor blocks those meant
    /// for what lies beneath.
    /// </summary>
    private void SetBtnsEnable(bool isEnable) => _list.Interactable = _list.BlocksRaycasts = isEnable;

    private void AddChallengeScoreIfNeeded()
    {
        // The word is looked up by its text, and one that is not found adds no progress.
        if (MasterDatas.List<EmotionWordEntity>().Get(_targetEmotionWord.EmotionWord) is { } word && !ThisMatch.IsTower)
            PlayerDatas.AddChallengeProgress(TaskChallenge.UseWord, word.id, 1, false);
    }
}
