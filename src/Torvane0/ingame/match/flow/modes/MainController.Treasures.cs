/*
 * Handles what characters pick up. OnGetTreasure shows the find and passes it to Take, which
 * applies it at once or, for the player's own race items, puts it on a button until UseRaceItem is
 * called. Goal keys may open a further notice when the popup calls back. Items from the dead come
 * in through OnGetDeadItem and skip those steps.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private static void OnGetTreasure(TreasureSender? sender)
    {
        if (sender is not { Chara: { IsAlive: true } actor, Treasure: { } treasure })
            return;

        // On a boss map the find stands for the stage reward: it is granted and the room is left,
        // without popup, effect or tally.
        if (MapType.IsExBoss())
        {
            GrantBossReward();
            return;
        }

        // The goal key is excepted, so even in a race it gets a popup and takes effect
        // immediately.
        var isRaceItem = Mode.IsRace() && treasure.Type != TreasureType.RaceGoalKey;
        if (!isRaceItem)
            Overlay?.ShowPopupGetTreasure(sender, actor.IsMe, () => AnnounceOpenGoal(treasure));

        if (treasure.Type != TreasureType.None)
            Take(actor, treasure, isRaceItem);

        // Must come after Take, which raises the tally that is read here.
        if (actor.IsMe && MapType == OfflineMapType.Weekday)
            TreasureService.InitializeWithTreasureCount(actor.GetResultChallenge(TaskChallenge.Treasure));

        if (actor.IsVisible)
            PlayItemSound(treasure);
    }

    private static void Take(PlayerChara actor, ObtainedTreasure treasure, bool isRaceItem)
    {
        // Race items of other characters take effect right away. The player's own goes to the
        // button, and if the button does not accept it, the tap action stays as it was.
        if (!isRaceItem || !actor.IsMe)
            TreasureEffects.AddTreasureHuman(actor, treasure);
        else if (Overlay?.RaceItem is { } button && button.SetItemIfEnable(treasure))
            button.SetOnTap(UseRaceItem);

        // Treasure boxes alone count for the challenge, not finds from check spots.
        if (treasure.FromType == TreasureFromType.TreasureBox)
            actor.AddResultChallenge(TaskChallenge.Treasure, 1);
    }

    private static void GrantBossReward()
    {
        if (MapType == OfflineMapType.ExEx)
            RewardApplyService.ApplyRewardExExStage(Leave);
        else
            RewardApplyService.ApplyRewardExStage(Leave);

        // Passed on as a callback, so that leaving is up to the reward service.
        static void Leave() => IngameCharaService.OnTapLeaveRoom(withoutInterstitial: true).Forget();
    }

    private static void AnnounceOpenGoal(ObtainedTreasure treasure)
    {
        // The tower notice needs a ruin key from a check spot and the full set of gate keys, so
        // earlier keys pass without it.
        var isRuinKey = treasure is { Type: TreasureType.RuinGoalKey, FromType: TreasureFromType.Check };
        if (MapType.IsTower() && isRuinKey && IngameCharaService.HasCompletedCollectingGateKey(0))
            BasePopup.Open<PopupTowerNotify>();

        if (!Mode.IsRace() || treasure.Type != TreasureType.RaceGoalKey)
            return;

        AnaLogType.Get_RaceFlag_Count.LogEvent();
        BasePopup.Open<PopupGoalNotify>();
    }

    /// <summary>
    /// Returns false when the character is missing or dead or the result is showing. A use that
    /// finds no target still returns true and plays its sound.
    /// </summary>
    private static bool UseRaceItem(ObtainedTreasure item)
    {
        if (Me is not { IsDead: false } me || IngameService.IsResultShown)
            return false;

        var target = TreasureEffects.AddTreasureHuman(me, item);
        Notify(target is null
            ? "当てる相手がいない！"
            : item.Type.DescriptionUseOnRace(DebugService.Race.IsVisibleItemUse ? target.CharaName : "相手"));
        PlayItemSound(item);
        return true;
    }

    private static void OnGetDeadItem(TreasureSender? sender)
    {
        if (sender is not { Chara: not null, Treasure: { } treasure })
            return;

        if (treasure.Type != TreasureType.None)
        {
            // The origin is written into the received treasure before the popup and the effect get
            // to see it.
            treasure.FromType = TreasureFromType.Deadman;
            Overlay?.ShowPopupGetDeadItem(sender);
            TreasureEffects.AddTreasureHuman(Me, treasure);
        }

        PlayItemSound(treasure);
    }

    private static void PlayItemSound(ObtainedTreasure treasure) => MasterDatas.PlayItemGetSeIfEnableAsync(treasure.Type).Forget();
}
