/*
 * Runs a box that stays unseen until an appear action is recorded for its cell, and hands a virus
 * to whoever completes its progress bar. RefreshState polls the newest action on the cell and
 * moves the state from Hidden through Appearing to Appeard, and back to Hidden after an opening.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>
/// The order matters, since IsHidden and IsAppeard compare against Appearing.
/// </summary>
public enum VirusBoxState { Hidden, Appearing, Appeard }

/// <summary>Infects whoever opens it. Each client works its state out from the players' action timelines.</summary>
[Prefab(PrefabsType.gimmick_virus_box, BuiltIn = true)]
public sealed class VirusBox : StageGimmick
{
    private const int RefreshFrames = 60;

    public VirusBoxState State { get; set; }
    public bool IsHidden => State < VirusBoxState.Appearing;
    public bool IsAppeard => State > VirusBoxState.Appearing;

    public override GridCell[] CurGrids => IsAppeard ? base.CurGrids : _dummyGridArray;

    public override void RefreshRendererActive()
    {
        if (IsAppeard)
            base.RefreshRendererActive();
        else
            SetRendererActive(false);
    }

    protected override Node Layout() => new("", GimmickArt.Upright("gimmick_virus_box"));

    protected override void OnCreate()
    {
        base.OnCreate();
        ProgressMaxValue = 50;
        ProgressText = "不吉な予感...!";
        OnCompleteCB = OpenBy;
        SetRendererActive(false);
        Observable.TimerFrame(1, RefreshFrames).Subscribe(_ => RefreshState()).AddTo(this);
    }

    private void RefreshState()
    {
        if (Field is not { } field)
            return;

        // Only the newest action counts, so a later appearance brings an opened box back. With no
        // action the state stays as it was set.
        var action = ActionInfo.GetNewest(field, CurGrid.Position).ActionType;
        if (action == ActionType.VirusBoxOpen)
            State = VirusBoxState.Hidden;
        else if (action == ActionType.VirusBoxAppear && IsHidden)
            Appear(field);
    }

    private void Appear(GridController field)
    {
        if (field.MyChara is { IsAlive: true, IsInfection: false } && !IngameService.IsResultShown)
            GlobalEventDispatcher.Invoke(DispatchEventType.ShowIngameNotification, "<color=#3FFD0C>ウイルスボックス出現！</color>");

        // Set before the effect starts, so that the next refresh no longer finds the box hidden
        // and cannot start the effect twice.
        State = VirusBoxState.Appearing;
        GlobalEventDispatcher.Invoke(DispatchEventType.AddEffectAppearVirusBox, this, new Action(() => State = VirusBoxState.Appeard));
    }

    private void OpenBy(PlayerChara chara)
    {
        // The box may have been hidden again while the bar was filling.
        if (!IsAppeard)
            return;

        // This record is what hides the box, here as on other clients, at their next refresh.
        chara.AddActionTimeline(CurGrid, ActionType.VirusBoxOpen);
        chara.AddResultChallenge(TaskChallenge.VirusGati, 1);
        var virus = new ObtainedTreasure(TreasureType.Virus, 1, TreasureFromType.TreasureBox);
        chara.OnGetTreasure?.Invoke(new TreasureSender { Chara = chara, Treasure = virus });
    }
}
