/*
 * Shows the outcome of the last draw and sees the player out. GachaService holds the draw, and the
 * screen reads it through Draw and Mode. OnCreate wires the buttons, rolls for the video offer and
 * prepares sharing; OnStart then fills the list and refreshes the widgets. The ways out that the
 * class wires itself go through LeaveAsync, which first grants prizes that were held back.
 */
namespace Torvane0.Outgame;

/// <summary>Lists what the last draw gave. It covers the header and the footer, since some prizes are granted only on leaving.</summary>
[Prefab(PrefabsType.GachaResult)]
public sealed partial class GachaResultScreen : OutgameBaseScreen
{
    private const float GrantSeconds = 1;

    private static GachaDrawParameters Draw => GachaService.LastDrawedGachaParameters;

    private static GachaResultMode Mode => GachaService.GachaResultMode;

    private static bool IsAttackMode => AttackFlagService.I.Data.Value.IsNow;

    public void Refresh()
    {
        _root.Active = true;
        ToGachaTopButton.SetActive(Mode == GachaResultMode.Normal);
        ToHomeButton.SetActive(Mode == GachaResultMode.Normal);
        RefreshList();
        // Inactive widgets are included, because one that has hidden itself, such as the draw
        // count, needs a Refresh to come back.
        _root.GetComponentsInChildren<BaseRefresher>(includeInactive: true).ForEach(widget => widget.Refresh());
    }

    protected override void OnCreate()
    {
        _adSkipIcon.Data.Value = _adSkipIcon.Data.Value with { CanHide = !IsAttackMode };
        ToGachaTopButton.OnClick.RefreshListenerWithSE(() => LeaveAsync(ReturnToGachaTop).Forget());
        ToHomeButton.OnClick.RefreshListenerWithSE(() => LeaveAsync(ReturnHome).Forget());
        RefreshAdditionalVideoGachaButtonIfEnable();
        // Keeps these controls out of the shared picture. Inactive graphics are gathered too, as
        // some of them may be shown later.
        foreach (var control in (Node[])[_btnShare.Node, _offer, _buttons])
            _btnShare.ScreenshotIgnoreObjects.AddRange(control.GetComponentsInChildren<Graphic>(includeInactive: true));
        // The switch is a master parameter, so the button stays hidden, as laid out, until the
        // master data is there.
        MasterDatas.OnMasterInited(this, () => _btnShare.SetActive(
            MasterDatas.GetBoolParam("is_gacha_result_share_visible", false)
            && Mode is not (GachaResultMode.InfiniteNow or GachaResultMode.InfiniteNowEnd)));
    }

    protected override void OnStart()
    {
        base.OnStart();

        // Not in the layout: a canvas that has no parent yet would place itself.
        Node.With(new CanvasSortOrder(CanvasType.GachaResult));
        // Only the mode that ends a play stamps the term, so looking at saved prizes does not.
        if (Mode == GachaResultMode.InfiniteNowEnd && Draw.GachaTerm is { } term)
            InfiniteGacha.StampPlayed(term.id);
        Refresh();
    }

    private static void ReturnHome() => (IsAttackMode ? OutgameScreenType.AttackHome : OutgameScreenType.Home).Transition();

    /// <summary>
    /// The kind of price tells which screen the draw came from. Prices without a case of their own
    /// lead to the ordinary gacha, at the page in StartGachaPageIndex.
    /// </summary>
    private static void ReturnToGachaTop()
    {
        switch (Draw.GachaPrice?.ConsumeType())
        {
            case GachaConsumeType.BlueFlag:
                OutgameScreenType.ZurezovGacha.Transition();
                break;
            case GachaConsumeType.TowerDailyPiece or GachaConsumeType.TowerDailyVideo:
                OutgameScreenType.TowerDaily.Transition();
                break;
            case not null:
                OutgameScreenType.Gacha.TransitionWithParams([GachaService.StartGachaPageIndex]);
                break;
        }
    }

    /// <summary>
    /// Takes the destination as an action, so that it can still be exchanged for the shop after the
    /// popups.
    /// </summary>
    private async Task LeaveAsync(Action transition)
    {
        if (!_controls.Interactable)
            return;

        if (Draw.GachaPrice is not null && GachaPriceEntityExtension.IsDelayApply(Draw))
        {
            // Or a second tap would grant the prizes again, or redraw what has just been kept.
            _controls.Interactable = false;
            // The grant comes before the popups, which report what the new copies have brought
            // about.
            GachaService.ApplyRewardsAndHistories(Draw);
            await Wait.Seconds(GrantSeconds, Lifetime);
            if (await ApplyAndShowSkinMaxPopups(GachaService.GachaResults))
                transition = GoToShop;
        }

        transition();
    }

    /// <summary>
    /// Follows a draw whose rule is not Infinite. The popups come one after another, and a wish for
    /// the shop waits until the last has closed, so that leaving does not cut off the gather popup.
    /// </summary>
    private async Task ShowPopupsAsync()
    {
        var isShopWanted = await ApplyAndShowSkinMaxPopups(GachaService.GachaResults);
        if (Draw.GachaPrice.GetGachaPriceType() == GachaPriceType.GatherGacha && GatherService.GetDrawnGachaDetails(1, null).Count == 0)
            await ShowGatherCompleteAsync();
        if (isShopWanted)
            await LeaveAsync(GoToShop);
    }

    private async Task ShowGatherCompleteAsync()
    {
        if (BasePopup.Open<PopupGatherGachaComplete>() is not { } popup)
            return;

        // The button is refreshed after the reset so that it reads the new state. The screen may
        // be gone by the time the popup hides, hence IfAlive; the reset happens either way.
        popup.OnHide += () =>
        {
            GatherService.ResetGacha();
            this.IfAlive()?.RefreshAdditionalVideoGachaButton();
        };
        await popup.WaitForCloseAsync(Lifetime);
    }
}
