/*
 * Decides which race, grand prix and collaboration banners show, and writes their texts. OnCreate
 * attaches the taps and, once the master data are ready, refreshes and hands Refresh to the
 * interval timer, so banners follow the hours while the screen stays open. Refresh updates each
 * kind on its own from its service. The two static methods open a race popup with its start action
 * attached, and need no banner to do so.
 */
namespace Torvane0.Outgame;

/// <summary>The banners of the races and the collaborations, each with its hours.</summary>
public sealed partial class HomeEventBanners : IntervalUpdateMonoBehaviour
{
    private const string Ended = "開催は終了しました";

    /// <summary>
    /// Gives null if the popup did not open; the matching handler is attached only to one that did.
    /// </summary>
    public static PopupRaceSelect? OpenRaceSelect()
    {
        var popup = BasePopup.Open<PopupRaceSelect>();
        popup?.OkEvent += () => OutgameMatchingService.JoinMatchingRoomIfEnable(VorgelGameMode.Race).Forget();
        return popup;
    }

    public static PopupGPRaceSelect? OpenGPRaceSelect()
    {
        var popup = BasePopup.Open<PopupGPRaceSelect>();
        popup?.OnStartGPRace = RaceGPGameService.StartGPRace;
        return popup;
    }

    public void Refresh()
    {
        // Holds back the race banners only; the collaborations show during the tutorial too.
        var canRace = MainTutorialPhase.CompletedMainTutorial.HasCompleted();
        RefreshRaceBtn(canRace);
        RefreshRaceGpBtns(canRace);
        RefreshIpBtn();
        RefreshIp2Btn();
    }

    protected override void OnCreate()
    {
        _btnRace.OnClick.RefreshListenerWithSE(() => OpenRaceSelect());
        _btnRaceGp.OnClick.RefreshListenerWithSE(() => OpenGPRaceSelect());
        _btnRaceYosen.OnClick.RefreshListenerWithSE(() => OpenGPRaceSelect());
        _btnIp.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupIP>());
        _btnIp2.OnClick.RefreshListenerWithSE(() => BasePopup.Open<PopupIP2>());
        // The refreshes read master rows, so neither the first one nor the timer's may start
        // before those are loaded.
        MasterDatas.OnMasterInited(this, () =>
        {
            _onTimerFrameEvent = Refresh;
            Refresh();
        });
    }

    private static string Hours(List<SpecialEventEntity> events, string nextPrefix = "")
    {
        // An open event comes first, with its current term. Otherwise the next term is announced
        // after the prefix, as in 次回GP, the hours and 開催予定, and with no valid term left the text
        // says that it is over.
        if (events.Find(MasterDatas.IsUnlock) is { } open)
            return open.NowTermTuple().TermString(TimeFormatType.HourMinute) + " 開催中";
        var next = events.NextTermTuple();
        return next.IsValid() ? nextPrefix + next.TermString(TimeFormatType.HourMinute) + " 開催予定" : Ended;
    }

    private void RefreshRaceBtn(bool canRace)
    {
        var raceEvents = SpecialEventService.GetNowEventList(SpecialEventType.Race);
        // Any event in the list is enough, open or not, so the banner also shows between the hours
        // and its text tells when the next race is.
        _btnRace.SetActive(raceEvents.Count > 0 && canRace);
        _btnRaceTermText.Text = Hours(raceEvents);
        // Ignoring the repeat time finds the race outside its hours as well, so the picture
        // already suits the coming one. With no match the last picture stays.
        if (raceEvents.Find(race => race.IsUnlockWithIgnoringRepeatTime()) is { } today)
            _imageRace.Refresh($"Textures/Outgame/Race/VorgelRacebt{RaceService.GetRaceDetail(today.ParamId).GetRaceType()}");
    }

    private void RefreshRaceGpBtns(bool canRace)
    {
        var gpEvents = SpecialEventService.GetNowEventList(SpecialEventType.RaceGP);
        // The state is a single value, so at most one of the two grand prix banners shows, and
        // both can be given the same text.
        var gpState = RaceGPStateExtension.GetState(gpEvents.Find(MasterDatas.IsUnlock), gpEvents);
        _btnRaceGp.SetActive(gpState == RaceGPState.Gp && canRace);
        _btnRaceYosen.SetActive(gpState == RaceGPState.Yosen && canRace);
        _textRaceGp.Text = _textRaceYosen.Text = Hours(gpEvents, "次回GP ");
    }

    private void RefreshIpBtn()
    {
        var campaign = IpService.GetCurrentIp();
        // An id below 1 means that no collaboration is on.
        _btnIp.SetActive(campaign.id >= 1);
        // The name is the title of the campaign's first news entry, with a general text if that
        // row is missing.
        _textIp.Text = MasterDatas.List<InfoNewsEntity>().FindById(campaign.InfoIds.FirstOrDefault())?.Title ?? "コラボ開催中";
    }

    private void RefreshIp2Btn()
    {
        var campaign = IpService.GetCurrentIp2();
        _btnIp2.SetActive(campaign.id >= 1);
        _textIp2.Text = campaign.Title;
    }
}
