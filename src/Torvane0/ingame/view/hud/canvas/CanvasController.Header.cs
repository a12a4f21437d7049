/*
 * Fills the survivor count, team gauges, tower mission, ruin keys and weekday figures. The Init
 * methods run once from InitAsync, when the field and master data are there; RefreshHeader and
 * RefreshWeekdayTreasureIfNeeded run with the periodic refresh, and the ruin keys have a timer of
 * their own. Several labels are shown by activating their node's parent, the plate around them, so
 * that relation to Layout must hold.
 */
using System.Globalization;

namespace Torvane0.Ingame;

// The read-outs along the top.
partial class CanvasController
{
    private const int BigFlagWorth = 30;
    /// <summary>
    /// The first slot takes the keys held, the second the keys needed.
    /// </summary>
    private const string RuinKeyFormat = " 脱出のカギ <size=\"30\"><color=\"yellow\">{0}</color>/{1}</size>";

    public void RefreshHeader()
    {
        if (ThisMatch.Field is not { } field)
            return;

        var cap = ThisMatch.IsOfflineOnly ? 1 : ThisMatch.Mode.MaxPlayers();
        // Clamped, so the slider never drops below zero. It shows the share that is gone: with a
        // cap of 10 and 7 survivors it stands at 0.3.
        var count = Math.Min(cap, field.Survivors.Count);
        surviveSlider.Value = 1 - (float)count / cap;
        _textSurvivorCount.Text = $"{count}";
        _textMaxSurvivorCount.Text = $"/{cap}";
    }

    public void RefreshTeamInfo(int redFlagmanCount, int blueFlagmanCount)
    {
        // Hidden from the infected, and also while there is no local player.
        var isShown = ThisMatch.Me is { IsInfection: false } && Hud.IsTeamEvent;
        RefreshBlueFlagGauge(isShown);
        // Big flags need one more condition than the gauge: a field that has at least one.
        RefreshBigFlagNavigation(isShown && ThisMatch.Field is { BigFlags.Count: > 0 }, redFlagmanCount, blueFlagmanCount);
    }

    private void RefreshBigFlagNavigation(bool isShown, int redFlagmanCount, int blueFlagmanCount)
    {
        _bigFlagNavi.SetActive(isShown);
        if (isShown)
            _bigFlagNavi.Refresh(MWGameManager.ActiveBigFlagId, redFlagmanCount, blueFlagmanCount);
    }

    private void RefreshBlueFlagGauge(bool isShown)
    {
        // The parent is the plate that RightSide puts around the gauge, so the frame goes with it.
        _teamGauge.Node.Parent!.Active = isShown;
        if (isShown)
            _teamGauge.RefreshSliders(Score(ZurezovTeam.Red), Score(ZurezovTeam.Blue));

        // Sums over the players now on the team. One with 4 blue flags and 2 big ones adds 4 + 2 *
        // 30 = 64.
        static int Score(ZurezovTeam team) => IngameCharaService.IngamePlayerInfoList
            .Where(info => info.CurTeam == team)
            .Sum(info => info.BlueFlagCount + info.BigFlagCount * BigFlagWorth);
    }

    private void InitAtt()
    {
        if (!AttService.IsAttTarget() || ThisMatch.IsBoss || ThisMatch.IsTower)
            return;

        _attComponents.AttLimitText.Text = MasterDatas.GetWord("att_limit_area_ingame_text") ?? "";
        // Shown only when the master data enables it and tracking is not authorized.
        _attComponents.AttLimitArea.Active = MasterDatas.GetBoolParam("is_enable_att_ui_limited") && !Device.Tracking.IsAuthorized;
    }

    private void InitTower()
    {
        var isTower = ThisMatch.IsTower;
        var towerMode = TowerService.SelectedTower?.GameModeType;
        // Runs before the early return, so the plate is also switched off outside the tower. The
        // quiz has no mission line.
        _towerMission.Node.Parent!.Active = isTower && towerMode != TowerGameModeType.Quiz;
        if (!isTower)
            return;

        var floor = TowerService.GetNowTowerCurrentFloor();
        _towerMission.Text = ThisMatch.MapType == OfflineMapType.TowerEx ? floor.DescriptionEx : floor.Description;
        // The floor is read once here, so the needed number stays the same for the match while the
        // held keys are counted anew every 60 frames.
        if (towerMode == TowerGameModeType.Ruin)
            this.EveryFrames(60, () => RefreshRuinKeys(floor.RuinKeyAmount));
    }

    private void RefreshRuinKeys(int needed)
    {
        // The plate stays hidden until the field has checked objects, and is not hidden again here
        // afterwards.
        if (ThisMatch.Me is null || ThisMatch.Field!.CheckedObjects.Count == 0)
            return;

        _ruinKeyText.Node.Parent!.Active = true;
        _ruinKeyText.Text = string.Format(CultureInfo.InvariantCulture, RuinKeyFormat, IngameCharaService.CalcCurrentKeyCount(), needed);
    }

    private void InitLeftUpperUIs()
    {
        const float WolfPanelY = -28;
        if (!MWResourceCommon.DownloadCompleted)
            return;

        // Only the survivor count is narrow enough to leave room beside it.
        if (ThisMatch.Mode is not (VorgelGameMode.Wolf or VorgelGameMode.DravikFive) && !ThisMatch.IsRace && !ThisMatch.IsTower)
            _leftUpper.At(Anchor.TopLeft, Hud.SideWidth + Edge);

        // The wolf game gets its mission panel, set 28 lower than the holder; otherwise the Gati
        // party or the blue counter fills the place.
        if (ThisMatch.IsWolf)
            PrefabsType.WolfMissionPanelLeft.InstantiateThis(_leftUpper)?.AnchoredPosition = new Vector2(0, WolfPanelY);
        else
            (ThisMatch.IsGati ? PrefabsType.GatiParty : PrefabsType.BlueCounter).InstantiateThis(_leftUpper);
    }

    private void InitLeftLowerUIs()
    {
        if (MWResourceCommon.DownloadCompleted && !ThisMatch.IsWolf && !ThisMatch.IsBoss)
            (ThisMatch.IsGati ? PrefabsType.MissionPanelLeft : PrefabsType.RemainTime).InstantiateThis(_leftLower);
    }

    private void RefreshWeekdayTreasureIfNeeded()
    {
        if (ThisMatch.MapType != OfflineMapType.Weekday || ThisMatch.Me is not { } me)
            return;

        var count = me.GetResultChallenge(TaskChallenge.Treasure);
        // The row for the current count gives both the colour and the rate.
        var row = TreasureService.GetEntityByTreasureCount(count);
        _weekdayTreasureCount.Node.Parent!.Active = _weekdaySkinRate.Node.Parent!.Active = IngameService.CurMapEntity.IsWeekday();
        // Padded to three digits, so 7 reads 007.
        _weekdayTreasureCount.Text = $"{count:000}".SetColor(row.ColorStr);
        // The rate is taken against the row for zero treasures and written without decimals.
        _weekdaySkinRate.Text = $"{row.GetSkinRate(TreasureService.GetEntityByTreasureCount(0)):f0}".SetColor(row.ColorStr);
    }
}
