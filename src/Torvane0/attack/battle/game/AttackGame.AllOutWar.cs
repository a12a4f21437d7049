/*
 * Runs the raid's cut-ins, its win and loss, and the payment of its damage rewards. On a loss,
 * LoseAllOutWar pays the newly reached marks and stores the damage dealt so far. On a win,
 * SettleWar pays, resets the record for the next round and returns the result, which
 * ShowWarWinAsync presents after the boss's disappearance. Cut-ins pause the party through the
 * CanStopBlues flag: HoldForCutin sets it and BossCutinEnd clears it. Both outcomes read the marks
 * from the raid's progress bar, so the bar must be up to date first.
 */
using AttackProgressView;

namespace Torvane0.Outgame;

// The boss raid, whose damage carries over from one attempt to the next.
partial class AttackGame : IAttackBossCutinDelegate, IAttackAllOutWarResultDelegate, IPopupMultiRewardDelegate
{
    /// <summary>
    /// True from the opening of the win panel until it has closed.
    /// </summary>
    private bool _isShowingWarWin;

    /// <summary>
    /// The bar is searched for even while hidden. Without one the result is a default value, whose
    /// missing cells EarnedBy treats as no rewards.
    /// </summary>
    private static AttackAllOutWarProgressViewData WarProgress =>
        Scene.Find<AttackAllOutWarUIMask>(includeInactive: true)?.AttackAllOutWarProgressViewData ?? default;

    public void BossCutinEnd(AttackBossCutinData data)
    {
        // Releases the hold for whichever cut-in has ended; ShowWarWinAsync waits for exactly this
        // after the disappearance.
        Flags.OnNext(Flags.Value with { CanStopBlues = false });
        if (data.CutinType == AttackBossCutinType.Appear)
            AttackBossCutin.Show(PrefabsType.AttackBigBossNow, new(data.Skin, AttackBossCutinType.Now, CanKeepAfterEnd: true, Owner: Node));
    }

    public void AllOutWarResultShown(AttackAllOutWarResultData data)
    {
        // This only displays the rewards. LoseAllOutWar and SettleWar do the paying.
        var rewards = EarnedBy(data.AttackAllOutWarProgressViewData);
        if (rewards.Length > 0 && BasePopup.Open<PopupMultiReward>() is { } popup)
        {
            popup.Title.Text = "ダメージ報酬";
            popup.Delegate = this;
            popup.Data.Value = new(rewards, CanShowBonus: true);
        }
    }

    public void PopupMultiRewardVideoBonusButtonTapped(PopupMultiReward popup) => AnaLogType.EVW_Attack_AllOutWarResult.ShowRewardVideoAd(
        () =>
        {
            // A second completed video on the same popup must not pay again, so the mark is set
            // before the bonus is granted.
            if (popup.Data.Value.HasGotBonus)
                return;

            popup.Data.OnNext(popup.Data.Value with { HasGotBonus = true });
            Grant(popup.Data.Value.RewardPairs);
            RewardService.SaveData();
        },
        AdService.ShowVideoErrorAlert);

    private static PlayerAttackAllOutWarDetailEntity WarRecordOf(AttackDungeonDetailEntity level) =>
        PlayerDatas.List<PlayerAttackAllOutWarDetailEntity>().Get(level.id);

    /// <summary>
    /// Only cells in the NewGet state count, which leaves out marks that are not newly reached.
    /// </summary>
    private static (RewardType Type, int Value)[] EarnedBy(AttackAllOutWarProgressViewData progress) =>
    [
        .. (progress.CellDatas ?? []).Where(cell => cell.State == AttackAllOutWarProgressViewRewardCellState.NewGet)
            .Select(cell => ((RewardType)cell.RewardTypeInt, cell.RewardParam)),
    ];

    /// <summary>
    /// Does not save; callers have to follow it with a save.
    /// </summary>
    private static void Grant((RewardType Type, int Value)[] rewards) =>
        Array.ForEach(rewards, reward => PlayerDatas.ApplyReward((int)reward.Type, reward.Value));

    private void KeepDamage(BigInteger damage)
    {
        // Zero or negative damage leaves the stored record as it was. The save below still runs,
        // because LoseAllOutWar relies on it for the rewards and the daily count.
        if (damage > 0 && SpawnerData.Wave?.LevelIn(Flags.Value.CurrentDungeonId) is { } level)
            PlayerDatas.GetOrAdd<PlayerAttackAllOutWarDetailEntity>(level.id).DamageString = damage.ToString();
        RewardService.SaveData();
    }

    private void ShowAllOutWarCutinIfNeed(AttackEnemyWall? enemyWall)
    {
        var dungeon = AttackBattle.CurrentDungeon;
        // The cut-in needs a living wall, a playable battle, a raid dungeon, the final wave and a
        // skin to show; if any is missing, the party is not held.
        if (!enemyWall.IsAlive || !Flags.Value.CanPlayGame || !dungeon.IsAllOutWar() || SpawnerData.Wave?.IsFinalWave() != true
            || enemyWall.Data.Value.BossSkin is not { } skin)
            return;

        // Has to come first, since it destroys every cut-in on show and would take the one opened
        // below with it.
        HoldForCutin(PrefabsType.AttackBigBossAppear, AttackBossCutinType.Appear, skin);
        AttackBossCutin.Show(dungeon.DungeonType().CutinPrefabsType(), new(skin, AttackBossCutinType.Normal));
        GAM.I?.PlayOneShotSeAsync($"se_attack{Math.Max(1, dungeon.sound_id)}_cutin").Forget();
    }

    private void HoldForCutin(PrefabsType template, AttackBossCutinType type, SkinEntity? skin)
    {
        AttackBossCutin.DestroyAll();
        // The delegate is what brings the end of the cut-in back to BossCutinEnd, and with it the
        // release of the hold set below.
        AttackBossCutin.Show(template, new(skin, type, Owner: Node))?.Delegate = this;
        Flags.OnNext(Flags.Value with { CanStopBlues = true });
    }

    private AttackAllOutWarResult OpenWarResult(AttackAllOutWarResultData data)
    {
        var result = AttackBaseResult.Open<AttackAllOutWarResult>(PrefabsType.AttackAllOutWarResult, this);
        result.AllOutWarResultDelegate = this;
        result.Data.Value = data;
        return result;
    }

    private void LoseAllOutWar()
    {
        // Read once, so that the panel, the rewards and the stored damage agree with each other.
        var progress = WarProgress;
        OpenWarResult(new() { AttackAllOutWarProgressViewData = progress });
        AttackBattle.PlayerDungeon!.TodayClearCount++;

        // The damage is saved with the marks that it earned, so that a kill cannot pay them again.
        Grant(EarnedBy(progress));
        // With a maximum of 1000 and 400 left, 600 is stored. It comes after Grant because
        // KeepDamage also makes the save.
        KeepDamage(progress.MaxValue - progress.CurrentValue);
        Flags.OnNext(Flags.Value with { CanPlayGame = false });
        GAM.I?.PlayOneShotSeAsync("se_attack_all_out_war_lose").Forget();
    }

    /// <summary>Pays a felled boss's damage rewards and points, and starts its next round. The caller saves.</summary>
    private static AttackAllOutWarResultData SettleWar(
        AttackDungeonDetailEntity level, AttackDungeonDetailWinRewardEntity? reward, AttackEnemyWall defeated)
    {
        // The bar has yet to hear of the last blow.
        Scene.Find<AttackAllOutWarUIMask>(includeInactive: true)?.RefreshEnemyHealth(defeated.Health.Data.Value);
        var (dungeon, record) = (AttackBattle.CurrentDungeon, PlayerDatas.GetOrAdd<PlayerAttackAllOutWarDetailEntity>(level.id));
        // Built before the record is reset below, as it needs the old counts. A first kill on the
        // third challenge reports 3 and the first-clear news; afterwards the clear total is 1, the
        // challenges 0 and the damage "0".
        var result = new AttackAllOutWarResultData
        {
            IsWin = true,
            ChallengeCount = record.CurrentTurnChallengeCount,
            WinRewardTypeInt = reward?.reward_type_int ?? 0,
            WinRewardParam = AttackBattle.RewardValue(reward?.reward_params ?? ""),
            AttackAllOutWarProgressViewData = WarProgress,
            NewsText = record.ClearCountTotal > 0 ? "周回してさらに報酬を獲得しよう！" : level.first_clear_news,
            AttackAllOutWarResultScoreViewData =
                dungeon.IsLimited() ? ScoreWin(dungeon, level, record.CurrentTurnChallengeCount) : default,
        };
        Grant(EarnedBy(result.AttackAllOutWarProgressViewData));
        record.ClearCountTotal++;
        record.CurrentTurnChallengeCount = 0;
        record.DamageString = "0";
        return result;
    }

    private async Task ShowWarWinAsync(AttackAllOutWarResultData data, SkinEntity? boss, CancellationToken token)
    {
        // Taken before the waits, because the current dungeon comes from the flags, which may
        // change in the meantime.
        var dungeon = AttackBattle.CurrentDungeon;
        HoldForCutin(PrefabsType.AttackBigBossDisappear, AttackBossCutinType.Disappear, boss);
        // The result panel must not open until the disappearance has ended and BossCutinEnd has
        // cleared the flag.
        await Wait.While(() => Flags.Value.CanStopBlues, token);
        var result = OpenWarResult(data);
        GAM.I?.PlayOneShotSeAsync("se_attack_all_out_war_win").Forget();

        _isShowingWarWin = true;
        if (dungeon.IsLimited())
            KeepScoreAsync(result, dungeon.ranking_id, token).Forget();
        await Wait.While(() => result.IsAlive, token);
        _isShowingWarWin = false;
    }
}
