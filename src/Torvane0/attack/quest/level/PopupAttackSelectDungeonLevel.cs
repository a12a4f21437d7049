/*
 * Runs the choice of a level from opening to verdict. ShowAsync opens the popup, gives it the data
 * and waits until it is hidden or gone; only then, and only after a confirm, does CanEnterAsync
 * check tickets, plays and video. Meanwhile a selector's step reaches OnLevelChanged, which writes
 * the new index to Data, and Data redraws the popup through Refresh. The lock properties read the
 * same Data.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Lets the player pick a level of a dungeon, and decides whether the party may go in.</summary>
public sealed partial class PopupAttackSelectDungeonLevel : BasePopup, IPopupAttack, ILockMaskDelegate
{
    public ReactiveProperty<PopupAttackSelectDungeonLevelData> Data { get; } = new();

    public bool CanShowLockMask =>
        Data.Value.Selected is { } level && (Data.Value.PlaysLeft == 0 || !MasterDatas.IsUnlock(level.DungeonDetail));

    public bool CanShowLockMaskIcon => Data.Value.Dungeon.limit_count >= Data.Value.PlayerDungeon.TodayClearCount;

    public string DescriptionLockMask => Data.Value.Selected is not { } level ? ""
        : Data.Value.PlaysLeft == 0 ? "また明日挑戦しよう"
        : $"開放まで{(level.DungeonDetail.StartDateTime - MWUtil.Time.GetNowDateTime()).ToRemainTimeString()}";

    public static async Task<(PopupAttackSelectDungeonLevelResult Result, int Index)> ShowAsync(
        PopupAttackSelectDungeonLevelData data, CancellationToken cancellation)
    {
        if (Open<PopupAttackSelectDungeonLevel>() is not { } popup)
            return (PopupAttackSelectDungeonLevelResult.Failed, data.SelectedIndex);

        popup.Data.Value = data;
        var isConfirmed = false;
        popup.OkEvent += () => isConfirmed = true;
        await Wait.Until(() => popup.IsHiding || !popup.IsAlive, cancellation);
        cancellation.ThrowIfCancellationRequested();

        // Read from the popup, since the player may have moved away from the index in the data
        // passed in.
        var chosen = popup.Data.Value;
        var result = !isConfirmed ? PopupAttackSelectDungeonLevelResult.Cancel
            : await CanEnterAsync(chosen, cancellation) ? PopupAttackSelectDungeonLevelResult.Success
            : PopupAttackSelectDungeonLevelResult.Failed;
        return (result, chosen.SelectedIndex);
    }

    public void OnLevelChanged(AttackSelectDungeonLevelViewData selectLevelData)
    {
        // A selector's first value has no titles and index 0; letting it through would reset the
        // level the popup was opened with. The flash is for a step up only: 2 to 3 sets it, 3 to 2
        // clears it.
        if (selectLevelData is { Titles: not null, CurrentIndex: var index } && index != Data.Value.SelectedIndex)
            Data.Value = Data.Value with { CurrentIndex = index, CanFlushUI = Data.Value.SelectedIndex < index };
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var selector in _selectorViews)
            selector.Data.Subscribe(OnLevelChanged).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    // The day's first play is free; a later one takes tickets or, where it needs none, a video.
    private static async Task<bool> CanEnterAsync(PopupAttackSelectDungeonLevelData data, CancellationToken cancellation)
    {
        if (data.Selected is not { DungeonDetail: var level })
        {
            Log.Error($"ダンジョン詳細がありません ({data.CurrentIndex}/{data.DungeonDetailDatas.Count})");
            return false;
        }

        // Comes before the test for the day's first play, so too few tickets refuse even that.
        if (data.PlayerDungeon.TicketCount < level.need_ticket)
        {
            PopupTowerHowTo.Show(PopupTowerHowToType.AllOutWar);
            return false;
        }

        // Evaluation stops at the first answer, so a video is asked for only on a later play, with
        // plays left and no ticket price. Tickets are checked here but not taken.
        return data.PlayerDungeon.TodayClearCount < 1 || (data.PlaysLeft > 0
            && (level.need_ticket > 0 || await AnaLogType.EVW_Attack_DungeonStart.ShowRewardVideoAdAsync(cancellation)));
    }
}
