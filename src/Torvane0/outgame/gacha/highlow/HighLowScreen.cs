/*
 * Plays one high-low game from the countdown to its close. OnStart deals the open card, and the
 * countdown unlocks the buttons. A guess runs PlayAsync, which deals the second card and goes on
 * to WinAsync or LoseAsync. After a win DealNextRound makes the dealt card the one to beat, while
 * a loss opens a popup that restarts or closes the game. Data holds the streak, and its
 * CanTouchButtons is the lock that keeps guesses from overlapping.
 */
namespace Torvane0.Outgame;

/// <summary>
/// GachaCount is what the streak is worth, taken from gacha_counts at the index of the wins. It
/// stays 0 until the first win.
/// </summary>
public readonly record struct HighLowScreenData(
    HighLowEntity HighLow, bool CanTouchButtons = false, int WinCount = 0, int MaxWinCount = 0, int GachaCount = 0);

public interface IHighLowScreenDelegate
{
    void HighLowScreenClosed();

    void HighLowScreenWin();

    void HighLowScreenPerfect();

    void HighLowScreenLose();
}

/// <summary>The high-low game: guess whether the next card is higher or lower, until a guess is wrong. A tie wins.</summary>
[Prefab(PrefabsType.HighLowScreen)]
public sealed partial class HighLowScreen : Component, IPopupHighlow_WinAnimeEffectDelegate, IPopupHighLowGameOverDelegate
{
    private const int HighestCard = 10;
    /// <summary>
    /// A streak of 0 or 1 is retried for free, and from 2 on the game over popup offers the video
    /// instead.
    /// </summary>
    private const int MostWinsWithFreeRetry = 1;
    private const float GameOverDelay = 0.5f;

    public IHighLowScreenDelegate? Delegate { get; set; }
    public ReactiveProperty<HighLowScreenData> Data { get; } = new(new(new HighLowEntity()));

    /// <summary>Set while a won round waits for the player.</summary>
    public Action? OnTapNext { get; private set; }

    public static void Show(HighLowEntity highLow, IHighLowScreenDelegate? owner)
    {
        if (PrefabsType.HighLowScreen.InstantiateThis<HighLowScreen>() is { } screen)
            (screen.Data.Value, screen.Delegate) = (new(highLow), owner);
    }

    /// <summary>
    /// The upper bound is left out of the range, hence the + 1 to reach card 10.
    /// </summary>
    public static int GetRandomNumber() => DebugService.Gacha.GachaHighLow.Is1Only ? 1 : Rng.Range(1, HighestCard + 1);

    /// <summary>
    /// The comparison binds before the equality, as in (dealt &gt; toBeat) == isHigh. Against a 5,
    /// an 8 wins for high and a 3 for low, while another 5 wins for both.
    /// </summary>
    public static bool IsWon(int toBeat, int dealt, bool isHigh) => dealt == toBeat || dealt > toBeat == isHigh;

    public async Task PlayAsync(bool isHigh, CancellationToken cancellationToken)
    {
        if (!Data.Value.CanTouchButtons)
            return;

        var (counts, dealt) = (Data.Value.HighLow.gacha_counts.IntArray(), GetRandomNumber());
        // Locked before anything is awaited, so a second tap stops at the check above. The table
        // starts with the entry for no wins, so 11 entries make 10 wins the perfect streak.
        Data.Value = Data.Value with { CanTouchButtons = false, MaxWinCount = counts.Length - 1 };
        _highLowCardMe.Data.Value = new(dealt, IsOpen: true);
        if (!IsWon(_highLowCardYou.Data.Value.CardNumber, dealt, isHigh))
        {
            await LoseAsync(cancellationToken);
            return;
        }

        // The debug switch jumps to the top of the table, which makes this win a perfect one.
        var wins = DebugService.Gacha.GachaHighLow.CanSkip ? Data.Value.MaxWinCount : Data.Value.WinCount + 1;
        await WinAsync(Data.Value with { WinCount = wins, GachaCount = counts[wins] }, cancellationToken);
    }

    /// <summary>
    /// OnTapNext is set only between the end of a lesser win's cheer and the tap, so an early or a
    /// second tap does nothing.
    /// </summary>
    public void PopupHighlow_WinAnimeEffectNextButtonTapped() => OnTapNext?.Invoke();

    public void PopupHighlow_WinAnimeEffectCloseButtonTapped() => Close();

    public void PopupHighLowGameOverRetryFreeTapped(PopupHighLowGameOverData data) => Restart();

    public void PopupHighLowGameOverRetryVideoTapped(PopupHighLowGameOver popup) => ShowVideoRetryAsync(popup, Lifetime).Forget();

    public void PopupHighLowGameOverCloseTapped(PopupHighLowGameOverData data) => Close();

    // Before a lost round's screen goes, so that its retry still belongs to the same day.
    protected override void OnCreate() => MWUtil.Time.Hold().AddTo(this);

    protected override void OnStart()
    {
        _popWin.Delegate = this;
        _highLowCardYou.Data.Value = new(GetRandomNumber(), IsOpen: true);
        _buttonHigh.onClick.RefreshListenerWithSE(_ => PlayAsync(isHigh: true, Lifetime).Forget());
        _buttonLow.onClick.RefreshListenerWithSE(_ => PlayAsync(isHigh: false, Lifetime).Forget());
        _buttonHelp.OnClick.RefreshListenerWithSE(() => TutorialType.HighLow.ShowPopupAsync(true, null, Lifetime).Forget());
        Data.Subscribe(Refresh).AddTo(this);

        var countDown = PrefabsType.StartHighLowCountDown.InstantiateThis<StartCountDown>(_notSafeArea);
        countDown?.Node.FillParentFluid();
        // Data starts with the buttons locked, and the end of the countdown opens the first round.
        countDown?.Show(() => Data.Value = Data.Value with { CanTouchButtons = true });
    }

    private void Refresh(HighLowScreenData data)
    {
        (_textWinCount.Text, _textGachaCount.Text) = ($"{data.WinCount}", $"{data.GachaCount}");
        _buttonHigh.interactable = _buttonLow.interactable = data.CanTouchButtons;
    }

    private async Task LoseAsync(CancellationToken cancellationToken)
    {
        // WinCount still holds the wins before the wrong guess, and these are what counts as the
        // score.
        Save(Data.Value.WinCount);
        Delegate?.HighLowScreenLose();
        await _baseAnimator.PlayAsync(LoseState, cancellationToken);
        await Wait.Seconds(GameOverDelay, cancellationToken);
        var round = Data.Value;
        if (BasePopup.Open<PopupHighLowGameOver>() is { } popup)
        {
            popup.Delegate = this;
            popup.Data.Value = new(round.WinCount > MostWinsWithFreeRetry, round.WinCount, round.MaxWinCount, round.GachaCount);
        }
    }

    /// <summary>
    /// The new streak comes in as round while Data keeps the old one until the cheer is over, so
    /// the numbers at the top do not give away the result before the card has turned. A perfect
    /// game leaves OnTapNext null, as there is no further round to deal.
    /// </summary>
    private async Task WinAsync(HighLowScreenData round, CancellationToken cancellationToken)
    {
        var isPerfect = round.WinCount >= round.MaxWinCount;
        if (isPerfect)
            Save(round.WinCount);
        await _baseAnimator.PlayAsync(OpenState, cancellationToken);
        _popWin.Data.Value = new(CanShow: true, round.GachaCount, round.WinCount);
        if (isPerfect)
            Delegate?.HighLowScreenPerfect();
        else
            Delegate?.HighLowScreenWin();

        await _popWin.PlayAsync(isPerfect, cancellationToken);
        Data.Value = round;
        if (!isPerfect)
            OnTapNext = DealNextRound;
    }

    private void DealNextRound()
    {
        // Read before Me is closed. If a 9 was dealt against a 4, You becomes the 9, and Me keeps
        // its 9 face down until the next guess deals over it.
        var dealt = _highLowCardMe.Data.Value;
        OnTapNext = null;
        _baseAnimator.Play(HandoutState, 0);
        _popWin.Data.Value = _popWin.Data.Value with { CanShow = false };
        (_highLowCardYou.Data.Value, _highLowCardMe.Data.Value) = (dealt, dealt with { IsOpen = false });
        Data.Value = Data.Value with { CanTouchButtons = true };
    }

    /// <summary>Comes before the card turns, so that a game closed at the sight of it has been played all the same.</summary>
    private void Save(int winCount)
    {
        // The first game of a term creates the row. HighScore can only rise, while
        // LastChallengedAt is set by each save and tells the page that today's free game is used
        // up.
        var row = PlayerDatas.GetOrAdd<PlayerHighLowGachaEntity>(Data.Value.HighLow.gacha_term_id);
        (row.LastChallengedAt, row.HighScore) = ((long)MWUtil.Time.GetNow(), Math.Max(row.HighScore, winCount));
        PlayerDatas.SaveAsync<PlayerHighLowGachaEntity>().Forget();
    }

    private async Task ShowVideoRetryAsync(PopupHighLowGameOver popup, CancellationToken cancellationToken)
    {
        // Without a completed video the popup stays open, and the player can choose again.
        if (!await AnaLogType.EVW_HighLow_Retry.ShowRewardVideoAdAsync(cancellationToken, Data.Value.HighLow.gacha_term_id))
            return;

        popup.Hide();
        Restart();
    }

    private void Restart()
    {
        // The screen is replaced and not reset, so streak, cards and countdown begin anew. The
        // delegate is handed on without hearing of a close, as the game continues.
        Node.Destroy();
        Show(Data.Value.HighLow, Delegate);
    }

    private void Close()
    {
        // The screen is removed first, and then the page is told, which refreshes its data.
        Node.Destroy();
        Delegate?.HighLowScreenClosed();
    }
}
