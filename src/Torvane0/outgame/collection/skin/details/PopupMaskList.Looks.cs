/*
 * Shows and changes the look of a collected skin. RefreshSkinChangeUIs sets the switches, locks,
 * gauge and sparkle from the player's record. The click handlers change that record through
 * SkinService and then call RefreshUI, so the controls follow the saved state. When another popup
 * or a message opens, the sparkle is hidden, and RefreshUI brings it back on closing.
 */
namespace Torvane0.Outgame.Popup;

// What collecting a skin unlocks: its other colour or its sparkle, and then its evolved form.
partial class PopupMaskList
{
    /// <summary>
    /// Kept from the last refresh, so that a click is judged by the same state that the switches
    /// show.
    /// </summary>
    private bool _canSkinChange;
    private bool _hasOtherColorSkin;

    private void RefreshSkinChangeUIs(SkinEntity look)
    {
        (_canSkinChange, _hasOtherColorSkin) = (SkinService.CanSkinChange(Original.id), Original.HasOtherColorSkin);
        _changeArea.Active = HasSwitches && Original.HasChangedSkin;
        _bonusAppeal.SetActive(false);
        // Passing null turns all three effects off. This runs before the early return, so a skin
        // without switches does not keep an old sparkle.
        ShowSparkle(_changeArea.Active && (_playerSkin.IsNowSkinChange || _playerSkin.IsUsingEvolvedSkin) ? look.SkinSize : null);
        if (!_changeArea.Active)
            return;

        ToggleSelectKirakira.SetActive(_canSkinChange && !_hasOtherColorSkin);
        ToggleSelectChange.SetActive(_hasOtherColorSkin);
        // Set without notifying, because the listener would take the change for a tap and flip the
        // setting again.
        ToggleSelectKirakira.SetIsOnWithoutNotify(_playerSkin.IsNowSkinChange);
        ToggleSelectChange.SetIsOnWithoutNotify(_playerSkin.IsNowSkinChange);
        _changeLock.Active = !_canSkinChange && !IsSample;

        ButtonEvolution.SetActive(Original.HasEvolveSkin);
        EvolveCheckMark.SetActive(_playerSkin.IsUsingEvolvedSkin);
        _evolveLock.Active = !_playerSkin.IsEvolved && !SkinService.CanEvolve(_playerSkin);
        _evolveBadge.SetActive(!IsSample && !_playerSkin.IsEvolved && !_evolveLock.Active && SkinService.CanUseEvolveBook(Original));
        // The row goes when it would be empty, as for a skin with no other colour and no evolved
        // form whose sparkle is still locked. The gauge stays.
        _switches.Active = _switches.Children.Any(child => child.Active);

        RefreshGauge();
        GatherBonusAppealService.RefreshActive(_bonusAppeal, Original.id, _playerSkin.Count);
    }

    private void RefreshGauge()
    {
        var (state, owned) = (SkinGaugeStateExtension.Get(Original, _playerSkin), _playerSkin.OwnedCount());
        // The goal counts from the first copy, not from the last step. If the change takes 10
        // copies and evolving 20 more, the goal is first 10 and then 30, so 12 copies leave 18 to
        // go.
        var goal = state.GetMaxCount(Original);
        var step = state == SkinGaugeState.ToEvolve ? "進化" : _hasOtherColorSkin ? "色ちがい" : "キラキラ";
        _skinGauge.Data.Value = new(state, owned, goal);
        _textNextStep.Text = owned < goal ? $"あと{$"{goal - owned}体".Yellow()}で{step}が解放！"
            : state == SkinGaugeState.ToEvolve && !_playerSkin.IsEvolved ? "進化の書で進化できます！"
            : "コンプリート！";
    }

    private void ShowSparkle(SkinSize? size)
    {
        ParticleSkinChangeS.Active = size == SkinSize.S;
        ParticleSkinChangeM.Active = size == SkinSize.M;
        ParticleSkinChangeL.Active = size == SkinSize.L;
    }

    private void OnClickSkinChange()
    {
        ButtonExtension.PlayTapSound();
        if (_canSkinChange)
            SkinService.ToggleSkinChange(Original.id);
        // The toggle has already flipped by itself. On a locked skin this puts it back to the
        // saved state. It must run before Alert, or it would bring back the sparkle that Alert
        // hides.
        RefreshUI();
        if (!_canSkinChange)
            Alert("", MasterDatas.GetWord("skin_change_alert_popup_desc"));
    }

    /// <summary>
    /// Checks the steps in the order the player reaches them. An evolved skin is handled before the
    /// book is looked at, so switching its form back and forth needs no book.
    /// </summary>
    private void OnClickEvolveButton()
    {
        if (!SkinService.CanSkinChange(_playerSkin))
            Alert("", MasterDatas.GetWord("skin_change_alert_popup_desc"));
        else if (!SkinService.CanEvolve(_playerSkin))
            Alert("", MasterDatas.GetWord("skin_evolve_alert_popup_desc"));
        else if (_playerSkin.IsEvolved)
            ToggleEvolve();
        else if (SkinService.CanUseEvolveBook(Original))
            OfferEvolution();
        else
            Alert(
                MasterDatas.GetWord("title_skin_evolve_popup_no_evolve_book"),
                MasterDatas.GetWord("desc_skin_evolve_popup_no_evolve_book"));
    }

    private void ToggleEvolve()
    {
        SkinService.ToggleEvolve(Original.id);
        RefreshUI();
    }

    private void OfferEvolution()
    {
        ShowSparkle(null);
        // The record changes only if the popup calls Evolve. Closing just refreshes.
        Open<PopupSkinEvolution>()?.Init(Original, onEvolve: Evolve, onClose: RefreshUI);

        void Evolve()
        {
            SkinService.Evolve(Original.id);
            RefreshUI();
        }
    }

    private void Alert(string title, string text)
    {
        ShowSparkle(null);
        GlobalEventDispatcher.Invoke(DispatchEventType.ShowMessagePopup, title, text, (Action)RefreshUI);
    }
}
