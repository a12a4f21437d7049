/*
 * Shows the running race and keeps it current. Once the master data is in, Refresh runs at once
 * and then on a frame timer, drawing the points and next reward, then the join button, then the
 * race type's texts and picture. It holds no copy of the event, so each pass asks the services
 * anew.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The running race: its term, the player's points and the next reward. The opener starts the race from its OK button.</summary>
public sealed partial class PopupRaceSelect : BasePopup
{
    /// <summary>
    /// About five seconds at 60 frames a second.
    /// </summary>
    private const int RefreshFrames = 300;

    private static List<SpecialEventEntity> Events => SpecialEventService.GetNowEventList(SpecialEventType.Race);

    /// <summary>
    /// Null when no listed event has an id of 1 or more; callers then leave the theme and the help
    /// popup alone.
    /// </summary>
    private static RaceType? RunningType =>
        Events.Find(race => race.id >= 1) is { } race ? RaceService.GetRaceDetail(race.ParamId).GetRaceType() : null;

    public static string Path() => "Prefabs/Outgame/Race/PopupRaceSelect";

    public void Refresh()
    {
        // With no event running, the popup keeps what it last showed.
        if (Events is not [_, ..] events)
            return;

        var points = RaceService.GetPlayerData(RaceService.SpecialEventId(SpecialEventType.Race)).Score;
        // Also draws the thumbnail. A reward at 500 points with 320 held gives 180, and the result
        // doesn't go below 0.
        var remaining = _rewardThumbnail.ShowNextReward(SpecialEventType.Race, points);
        _textTerm.Text = events.TermDateTupleFromTimeList().TermString(TimeFormatType.Full) + " まで";
        _textTotalScore.Text = $"累計レースポイント　<size=26><color=yellow>{points}</color></size>";
        _textScoreForNextReward.Text = $"次回報酬獲得まで\n<size=22><color=red>残り{remaining}</color></size>";
        _Description.Text = MasterDatas.GetWord("race_main_pop_caution", "")!;
        _imageRewardNoti.SetActive(RaceService.IsExistsReceivableReward(SpecialEventType.Race));
        RefreshOpening(events);
        if (RunningType is { } type)
            RefreshTheme(type);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // The timer starts inside this callback, so no tick reads master data before it is ready.
        MasterDatas.OnMasterInited(this, () =>
        {
            Refresh();
            Observable.IntervalFrame(RefreshFrames).Subscribe(_ => Refresh()).AddTo(this);
        });

        // Refreshed on the way back, or the badge would outlast the last reward by seconds.
        _btnRewardList.OnClick.RefreshListenerWithSE(() => Open<PopupRaceRewardSelect>()?.OnHide += () => this.IfAlive()?.Refresh());
        _btnHelp.OnClick.RefreshListenerWithSE(() => RunningType?.ToTutorialType().ShowPopupAsync(isAlwaysShowButton: true).Forget());
    }

    private void RefreshOpening(List<SpecialEventEntity> events)
    {
        // A listed event's term runs, but its daily window may be shut; one unlocked event is
        // enough to open the button.
        var isOpen = events.Exists(MasterDatas.IsUnlock);
        _OkButton.Interactable = isOpen;
        _textMainButton.SetActive(isOpen);
        _imageMaskNextRace.SetActive(!isOpen);
        if (isOpen)
            return;

        // Reached only while shut: shows the next start, or says the event is over if no valid
        // term is left.
        var next = events.NextTermTuple();
        _textNextRacePreparing.Text = next.IsValid()
            ? "次回レース準備中\n" + $"{next.Start:MM/dd} {next.TermString(TimeFormatType.HourMinute)} 開催予定".Size(22).Red()
            : "開催は終了しました".Size(22).Red();
    }

    /// <summary>
    /// Title, join text, help label and teaser all hang on the race type, so they change together.
    /// </summary>
    private void RefreshTheme(RaceType type)
    {
        _btnHelp.Label!.Text = TutorialService.Get(type.ToTutorialType()).Title;
        _Title.Text = type.Title();
        _textMainButton.Text = type.Title() + "に参加する";
        _imageTeaser.Refresh($"{ResourcesData.PathTextures}Outgame/Race/raceteaser{type}");
    }
}
