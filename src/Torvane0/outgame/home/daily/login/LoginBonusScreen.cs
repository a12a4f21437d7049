/*
 * Leads one login bonus from opening to exit. Init reads the bonus, its days and the player's
 * progress, draws them and starts OpenAsync, which waits briefly and calls Today to receive the
 * reward and show it. From there the button drives the flow: Next shows tomorrow's reward if there
 * is one, and Exit goes to another bonus or home. Enter alone changes the state and keeps the
 * button off in DefaultToToday, so a tap cannot cut into a running step. Subclasses supply the
 * layout and may replace InitCells.
 */
namespace Torvane0.Outgame;

/// <summary>Stamps today on a bonus's calendar, pays it, shows tomorrow's reward and goes on to the next bonus that is due.</summary>
public abstract partial class LoginBonusScreen : OutgameBaseScreen
{
    private const float OpeningSeconds = 0.7f;
    /// <summary>
    /// Up to the day before this one, or in a shorter calendar, the list opens at its top. After
    /// that ScrollPosition rounds the day up to its row: if a row held 5, day 12 of 30 would be row
    /// 3 of 6, which gives 0.5.
    /// </summary>
    private const int FirstScrolledDay = 11;

    private readonly List<LoginThumbnail> _cells = [];
    private LoginBonusEntity _bonus = new();
    private List<LoginDetailEntity> _days = [];
    private LoginDetailEntity _curLoginDetail = new();
    private State _curState;

    /// <summary>
    /// DefaultToToday is also the busy state while tomorrow's reward appears and during the exit.
    /// TodayToNext waits for a tap that shows tomorrow, and Next for one that leaves.
    /// </summary>
    private enum State
    {
        DefaultToToday,
        TodayToNext,
        Next,
    }

    /// <summary>
    /// When true, an empty message from the master data stays empty instead of giving way to a
    /// built-in sentence.
    /// </summary>
    private bool HasOwnMessages => _bonus.id == 1 || _bonus.IsContinuous;

    /// <summary>Where the calendar opens on a day: 1 is its top and 0 its foot.</summary>
    public static float ScrollPosition(int day, int dayCount) => dayCount < FirstScrolledDay || day < FirstScrolledDay
        ? 1
        : Math.Max(0, 1 - (float)((day + LoginThumbRow.Capacity - 1) / LoginThumbRow.Capacity) / (dayCount / LoginThumbRow.Capacity));

    protected override void OnCreate()
    {
        base.OnCreate();
        btnNext.OnClick.RefreshListenerWithSE(OnTapNext);
        // Init reads the bonus and its days from the master data, so it waits until that is ready.
        MasterDatas.OnMasterInited(this, Init);
    }

    /// <summary>Draws the days, of which the first <paramref name="countReceived"/> are behind the player.</summary>
    protected virtual void InitCells(IReadOnlyList<LoginDetailEntity> days, LoginDetailEntity today, int countReceived)
    {
        LoginThumbRow? row = null;
        foreach (var day in days)
        {
            // Starts a row for the first day and again whenever the current one is full.
            if (row is not { IsExistsEmptySlot: true })
                row = PrefabsType.LoginThumbRow.InstantiateThis<LoginThumbRow>(scrollRect!.Content);
            if (row?.Add(day) is not { } cell)
                continue;
            // Day indexes count from 1: with 3 received, days 1 to 3 are stamped and today, day 4,
            // is idle until Today stamps it.
            if (day.LoginDayIndex <= countReceived)
                cell.Show();
            else
                cell.Idle();
            _cells.Add(cell);
        }
    }

    private void Init()
    {
        _bonus = LoginBonusService.GetLatestLoginBonus();
        // Sorted because the cells are laid out in list order.
        _days = [.. LoginBonusService.GetLoginBonusDetailList(_bonus.id).OrderBy(day => day.LoginDayIndex)];
        var progress = LoginBonusService.GetPlayerLoginBonus(_bonus.id);
        // The player has one full day from NextReceivedAt before the streak breaks; a value of 0
        // never counts as missed.
        var hasMissedDay = progress.NextReceivedAt > 0 && MWUtil.Time.GetNow() > progress.NextReceivedAt + MWUtil.Time.OneDaySeconds;
        // Comes before the cells and the scroll position are worked out from the same count, so a
        // broken streak opens at day 1.
        if (_bonus.IsContinuous && hasMissedDay)
            progress.CountReceived = 0;
        _curLoginDetail = LoginBonusService.GetCurLoginDetail(_bonus);

        InitBackground();
        InitCells(_days, _curLoginDetail, progress.CountReceived);
        OpenAsync(ScrollPosition(progress.CountReceived + 1, _days.Count)).Forget();
    }

    private async Task OpenAsync(float scrollPosition)
    {
        Enter(State.DefaultToToday);
        textTitle.Text = _curLoginDetail.Title;
        textMessage.Text = _curLoginDetail.MessageGet.Length > 0 || HasOwnMessages
            ? _curLoginDetail.MessageGet
            : $"特別ログボ{_curLoginDetail.LoginDayIndex}日目";
        textTerm.SetActive(_bonus.IsSpecial);
        textTerm.Text = TimeFormatType.YearMonthDay.Convert(_bonus.StartDateTime, _bonus.EndDateTime);
        thumbToday.Init(_curLoginDetail);

        await Wait.Seconds(OpeningSeconds, Lifetime);
        // ScrollPosition is 1 at the top while Progress is 0 there, so 0.4 becomes 0.6.
        scrollRect?.Progress = 1 - scrollPosition;
        Today();
    }

    private void Today()
    {
        // Received before the stamp plays, so the payment does not depend on the animation
        // finishing.
        thumbToday.ShowReward(LoginBonusService.Receive(_bonus));
        // The stamp calls ShowToday when it is done; without a matching cell it is called
        // directly, or the button would stay off.
        if (_cells.FindLast(cell => cell.LoginDetail.LoginDayIndex == _curLoginDetail.LoginDayIndex) is { } stamped)
            stamped.Show(ShowToday);
        else
            ShowToday();
    }

    private void ShowToday()
    {
        GAM.I?.PlaySeAsync("se_get_item").Forget();
        thumbToday.SetActive(true);
        thumbToday.Show();
        Enter(State.TodayToNext);
    }

    private void OnTapNext()
    {
        if (_curState == State.TodayToNext)
            Next();
        else if (_curState == State.Next)
            Exit();
    }

    private void Next()
    {
        thumbToday.Hide();
        var next = LoginBonusService.GetNextLoginDetail(_curLoginDetail);
        var secondsToNext = LoginBonusService.GetPlayerLoginBonus(_bonus.id).NextReceivedAt - MWUtil.Time.GetNow();
        // There is no tomorrow when no further day is found or when the bonus will have ended by
        // the next time of receipt.
        if (next.id < 1 || _bonus.HasPastEndDate((int)secondsToNext))
        {
            Exit();
            return;
        }

        Enter(State.DefaultToToday);
        thumbNext.SetActive(true);
        thumbNext.Init(next);
        // The button comes back only when the thumbnail reports that it has been shown.
        thumbNext.Show(() => Enter(State.Next));
        textMessage.Text = next.MessageBeforeDay.Length > 0 || HasOwnMessages
            ? next.MessageBeforeDay
            : $"期間中、{_curLoginDetail.LoginDayIndex + 1}日目のログイン時は\nこちらの報酬をプレゼント";
    }

    private void Exit()
    {
        Enter(State.DefaultToToday);
        // A waiting event popup goes first and leads home, even if another bonus is due.
        var due = IsExistsEventPopNow() ? OutgameScreenType.Home : LoginBonusService.GetLoadTypeLoginBonusIfEnable();
        switch (due)
        {
            case OutgameScreenType.ContinuousLoginBonus:
                // Forced, since one such screen may follow another.
                due.TransitionWithParams([0, 1]);
                break;
            case OutgameScreenType.SpecialLoginBonus:
                (this is SpecialLoginBonusScreen ? OutgameScreenType.NormalLoginBonus : due).Transition();
                break;
            default:
                OutgameScreenType.Home.Transition();
                break;
        }
    }

    private void Enter(State state)
    {
        _curState = state;
        btnNext.Interactable = state != State.DefaultToToday;
    }
}
