/*
 * Waits for master data, then SetUp binds the buttons, hides the party battle's tab while that is
 * locked, and opens the first tab. ChangeTab switches buttons and contents and then has RefreshUI
 * load the chosen tab, because the lists stay empty until refreshed. A timer event keeps the book
 * count and the worn skin current.
 */
namespace Torvane0.Outgame;

/// <summary>The collection: the player's skins, the party of the party battle, and the book of monsters.</summary>
[Prefab(PrefabsType.MaskList)]
public sealed partial class SkinListScreen : OutgameBaseScreen
{
    private const string TutorialShownKey = "is_shown_popup_skin_change";

    /// <summary>
    /// True while the dot mode's popup is open, so that further taps do not stack another on it.
    /// </summary>
    private bool _isShowTutorialPop;

    public enum TabType
    {
        Human,
        GatiBattle,
        Blue,
    }

    /// <summary>The tab on which the next opening starts.</summary>
    public static TabType FirstTabType { get; set; }

    public void ChangeTab(TabType tabType)
    {
        foreach (var tab in Tabs)
        {
            // The selected tab's own button is switched off, so a tap on it cannot reload the list
            // and lose its place.
            tab.Button.Interactable = tab.Type != tabType;
            tab.Line.Active = tab.Content.Active = tab.Type == tabType;
        }

        RefreshUI(tabType);
    }

    public void RefreshUI(TabType tabType)
    {
        RefreshHowTo();
        switch (tabType)
        {
            case TabType.Blue:
                RefreshBlues();
                break;
            case TabType.GatiBattle:
                RefreshGatiBattle();
                break;
            default:
                RefreshHumans();
                break;
        }
    }

    protected override void OnCreate()
    {
        // Polls the player's data, so changes made elsewhere, such as books spent on an evolution,
        // show up without a signal.
        _onTimerFrameEvent = () =>
        {
            RefreshEvolveBookCountText(PlayerDatas.PlayerEntity.EvolveBookCount);
            RefreshWornSkin();
        };
        MasterDatas.OnMasterInited(this, SetUp);
        MasterDatas.OnMasterInited(this, () => GatiService.ReleaseGatiBlue());
    }

    private void SetUp()
    {
        Bind();
        InitUI(GatiService.IsGatiBattleUnlocked);
        // A request for the party battle falls back to the human skins while it is locked, since
        // its tab button is hidden then.
        ChangeTab(FirstTabType == TabType.GatiBattle && !GatiService.IsGatiBattleUnlocked ? TabType.Human : FirstTabType);
        // The requested tab counts for one opening only. The next one starts on the human skins
        // unless a caller sets it again.
        FirstTabType = TabType.Human;
    }

    private void Bind()
    {
        _btnHowTo.OnClickAsObservableWithSE().Subscribe(_ => ShowTutorialPopup()).AddTo(this);
        _btnReturn.OnClickAsObservableWithSE().Subscribe(_ => OutgameScreenType.Home.Transition()).AddTo(this);
        // The details may have changed the worn skin, so its picture is checked as soon as they
        // close.
        _humanSkinListView.NeedRefreshAsObservable.Subscribe(_ => RefreshWornSkin()).AddTo(this);
        foreach (var tab in Tabs)
            tab.Button.OnClick.RefreshListenerWithSE(() => ChangeTab(tab.Type));
    }

    private void InitUI(bool isGatiBattleUnLocked) => _tabButtonGatiBattle.Button.SetActive(isGatiBattleUnLocked);

    private void RefreshHumans() => _humanSkinListView.RefreshListView();

    private void RefreshGatiBattle()
    {
        GatiService.ReleaseGatiBlue();
        _gatiBattlePartySelectView.RefreshUI();
    }

    private void RefreshBlues()
    {
        GatiService.ReleaseGatiBlue();
        _blueSkinListView.RefreshListView();
    }

    private void RefreshEvolveBookCountText(int count) => _textEvolveBookCount.Text = $"{count}";

    private void RefreshWornSkin()
    {
        // The timer calls this repeatedly, so it stops here unless the id has changed.
        if (_wornSkinId == PlayerDatas.PlayerEntity.SkinId)
            return;

        _wornSkinId = PlayerDatas.PlayerEntity.SkinId;
        _wornSkin.Show(SkinService.ThumbnailPath(SkinService.GetSkin(_wornSkinId)));
    }

    /// <summary>
    /// Runs on each tab change. In dot mode it relabels the button and records that the player has
    /// seen the change. Otherwise it restores the usual label and hands over to the first-visit
    /// introduction.
    /// </summary>
    private void RefreshHowTo()
    {
        if (MasterDatas.IsUnlockDotMode())
        {
            _btnHowTo.Label!.Text = MasterDatas.GetWord("dot_skin_type_name", "らくがきスキン") + "とは？";
            PlayerDatas.PlayerEntity.HasShownDotSkinChange = true;
            PlayerDatas.SaveAsync<PlayerEntity>().Forget();
            return;
        }

        _btnHowTo.Label!.Text = "スキンチェンジとは？";
        FirstVisit.IntroduceAsync(TutorialShownKey, TutorialType.SkinEvolution).Forget();
    }

    private void ShowTutorialPopup()
    {
        if (!MasterDatas.IsUnlockDotMode())
        {
            TutorialType.SkinEvolution.ShowPopupAsync(isAlwaysShowButton: true).Forget();
        }
        else if (!_isShowTutorialPop && BasePopup.Open<PopupApril>() is { } popup)
        {
            // Set only when a popup has really opened. If Open returns null, the flag stays false
            // and the next tap can try again.
            _isShowTutorialPop = true;
            popup.OnHide += () => _isShowTutorialPop = false;
        }
    }
}
