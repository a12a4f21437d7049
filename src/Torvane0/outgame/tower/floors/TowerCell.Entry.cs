/*
 * Leads from a tap on a floor to its match, or past it. OnTapButton lets a delegate take the tap,
 * stops when there is no map or the floor is locked, and otherwise calls OnOpen, which checks the
 * tickets and asks the player. A yes runs OnStart and its StartAsync, or Skip, which pays and
 * marks the floor cleared without a match.
 */
namespace Torvane0.Outgame;

// The way from a tap on a floor into its match.
partial class TowerCell
{
    /// <summary>
    /// The limit is inclusive: if the skippable floor is 10, floor 10 can be skipped and floor 11
    /// cannot.
    /// </summary>
    private bool CanSkip => _towerDetail.IsEnableSkip
        && _stateType == TowerCellStateType.Open
        && TowerService.GetSkipableFloor(TermId, TowerService.SelectedTower) >= _towerDetail.Floor;

    protected virtual void OnTapButton()
    {
        if (Delegate is not null)
            Delegate.OnClickTowerCell(_towerDetail, _stateType);
        else if (TowerService.GetMapIfEnable(_towerDetail.TowerId, _towerDetail.Floor, isTowerEx: false) is not { } map)
            return;
        else if (_stateType == TowerCellStateType.Locked)
            BasePopup.Open<PopupTowerAlert>();
        else
            OnOpen(map);
    }

    protected virtual void OnOpen(MapEntity map)
    {
        // An express ticket stands in for the plain ones, so their count matters only without it.
        if (!TowerService.HasExpressTicket() && TowerService.GetCurTowerTicket() < _towerDetail.Ticket)
            PopupTowerHowTo.Show(PopupTowerHowToType.Tower);
        else if (CanSkip)
            BasePopup.Open<PopupTowerChoice3>()?.InitSkip(_towerDetail, onOk: Skip, onNg: Confirm);
        else
            Confirm();

        // Also serves as the no of the skip question, which thus leads on to the ordinary entry
        // question.
        void Confirm() =>
            BasePopup.Open<PopupTowerChoice2>()?.Init(_towerDetail.Ticket, _stateType == TowerCellStateType.Cleard, () => OnStart(map));
    }

    protected virtual void AddTowerTicket()
    {
        TowerService.PayTowerTicket(_towerDetail.Ticket);
        PlayerDatas.SaveAsync<PlayerTowerTermEntity>().Forget();
    }

    protected virtual void OnStart(MapEntity map) => StartAsync(map).Forget();

    private void Skip()
    {
        TowerService.PayTowerTicket(_towerDetail.Ticket);
        TowerService.GetPlayerNowTowerFloor(_towerDetail.Floor).IsCleard = true;
        PlayerDatas.SaveAsync([typeof(PlayerTowerTermEntity), typeof(PlayerTowerDetailEntity)]).Forget();
        _onSkip?.Invoke();
    }

    private async Task StartAsync(MapEntity map)
    {
        using var clockHold = MWUtil.Time.Hold();
        var result = await OutgameMatchingService.ShowLoadingPopupAndCheckMasterUpdateAsync();
        if (!result.IsSuccess())
        {
            PopupCommon.ShowServerErrorWithCode(result);
            return;
        }

        // The cell may be gone after a wait, so this is checked again after the disconnect too.
        if (!this.IsAlive)
            return;

        // Before the payment, so that leaving the screen meanwhile costs nothing.
        Multiplayer.LocalPlayer.SetIsInfection(false);
        await PhotonNetworkExtension.DisconnectAsync();
        if (!this.IsAlive)
            return;

        // Nothing is awaited from here on, so leaving the screen cannot fall between the payment
        // and the scene load.
        _towerDetail.LogStart();
        AddTowerTicket();
        _towerDetail.SetUpPlay(map);
        PhotonNetworkExtension.SetOffline(true);
        SceneType.Ingame.Load();
    }
}
