/*
 * Shows the player's grand prix standing and leads to the qualifier, the race, the rewards and the
 * ranking. OnStart draws once, starts a timer that redraws, wires the buttons and fetches the
 * rank. Both ways to race end in StartRace, directly with 0 tickets or through the ticket popup
 * with a stake, and it tells the opener and hides the hub.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The hub of the grand prix: the player's standing, and the ways into the qualifier and the race.</summary>
public sealed partial class PopupGPRaceSelect : BasePopup, IPopupRaceGp
{
    /// <summary>
    /// About one second at 60 frames a second, so the race button soon follows its window.
    /// </summary>
    private const int RefreshFrames = 60;

    /// <summary>Takes the tickets staked; none is the qualifier.</summary>
    public Action<int>? OnStartGPRace { get; set; }

    private static List<SpecialEventEntity> Events => SpecialEventService.GetNowEventList(SpecialEventType.RaceGP);

    public void Refresh()
    {
        // With no event running, the last texts stay and the race button isn't updated.
        if (Events is not [var race, ..] events)
            return;

        var standing = RaceService.GetPlayerData(race.id);
        var remaining = _rewardThumb.ShowNextReward(SpecialEventType.RaceGP, standing.Score);
        _textTerm.Text = MWUtil.Time.ConvertDateToString(race.StartDateTime, race.EndDateTime, TimeFormatType.Full);
        _imageHeader.Refresh(
            $"{ResourcesData.PathTextures}Outgame/Race/GPRace/GPraceTeaser_{RaceService.GetRaceDetail(race.ParamId).gp_teaser_id}");
        _textRacePt.Text = $"{standing.Score}".Yellow().Size(24);
        _textTicket.Text = $"{standing.Ticket}".Yellow().Size(24);
        _textNextRewardPt.Text = "次回報酬獲得まで\n残り " + $"{remaining}".Spaced().Red() + "pt".Red();
        _imageRewardNoti.SetActive(RaceService.IsExistsReceivableReward(SpecialEventType.RaceGP));
        RefreshGpButton(events);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Refresh();
        Observable.IntervalFrame(RefreshFrames).Subscribe(_ =>
        {
            Refresh();
            // Set again on each tick, so the block holds even if something else lifts it while the
            // hub is open.
            FooterBannerSwitcher.Block(true);
        }).AddTo(this);

        _buttonHelp.OnClick.RefreshListenerWithSE(() => TutorialType.RaceGP.ShowPopupAsync(isAlwaysShowButton: true).Forget());
        _buttonGp.onClick.RefreshListenerWithSE(OnTapGp);
        // The qualifier costs nothing, so it skips the ticket check and the ticket popup.
        _buttonQualify.onClick.RefreshListenerWithSE(_ => StartRace(0));
        // Setting the type after opening redraws the list, which would otherwise show the race's
        // rewards.
        _buttonRaceRewards.OnClick.RefreshListenerWithSE(() => Open<PopupRaceRewardSelect>()?.RaceType = SpecialEventType.RaceGP);
        _buttonRanking.OnClick.RefreshListenerWithSE(OpenRanking);
        // Asked for once per opening and not from the timer, since it goes to the server.
        if (Events is [var race, ..])
            ShowRankAsync(RaceService.GetRaceDetail(race.ParamId).gp_event_id).Forget();
    }

    protected override void OnEnable() => FooterBannerSwitcher.Block(true);

    /// <summary>
    /// Undoes the block from OnEnable, so the banners come back however the hub is closed.
    /// </summary>
    protected override void OnDisable() => FooterBannerSwitcher.Block(false);

    private void RefreshGpButton(List<SpecialEventEntity> events)
    {
        var next = events.NextTermTuple();
        _buttonGp.TextMask.Text = next.IsValid()
            ? "次回GPレース\n".Yellow() + $"{next.TermString(TimeFormatType.HourMinute)}開催予定".Size(22).Yellow()
            : "開催は終了しました".Yellow();
        // An unlocked event gives Gp and enables the button. Events that run but are all locked
        // give Yosen, which leaves only the qualifier.
        _buttonGp.interactable = RaceGPStateExtension.GetState(events.Find(MasterDatas.IsUnlock), events) == RaceGPState.Gp;
        _buttonGp.Button.Label?.SetActive(_buttonGp.interactable);
    }

    private void OnTapGp(bool isOpen)
    {
        // Needs both an open race and at least one ticket; a player lacking either gets the how-to
        // popup.
        if (isOpen && RaceGPService.CurrentTicket >= PopupGPRaceCount.NeedTicketNumber)
            Open<PopupGPRaceCount>()?.OnStartGPRace = StartRace;
        else
            Open<PopupGPRaceHowto>();
    }

    private void StartRace(int tickets)
    {
        // The opener hears of the start before the hub begins to hide.
        OnStartGPRace?.Invoke(tickets);
        Hide();
    }
}
