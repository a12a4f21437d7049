/*
 * Adds up the frames for which players hold a wheel, and breaks the work up with skill checks.
 * While a tap is held, Turn adds to the character's own total through AddWork; Refresh, polled
 * twice a second, stores the field's total for this Id in GimmickProgress. The static callbacks
 * link the valves to whatever runs the skill check, which starts at multiples of 200 in the
 * character's own total.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A wheel that takes long to turn. The frames that every player has held it for are added up.</summary>
[Prefab(PrefabsType.gimmick_valve, BuiltIn = true)]
public sealed partial class Valve : StageGimmick, ICompleteCountable
{
    private const int BarLength = 999;
    private const int SkillCheckFrames = 200;

    private bool _isShownCompleteNotify;

    public static Action<Valve>? OnSkillCheckStart { get; set; }
    public static Action? OnSkillCheckEnd { get; set; }
    public static Func<bool>? OnValidateSkillCheckNow { get; set; }

    public int Id { get; set; }
    public int GimmickProgress { get; private set; }
    public int GimmickProgressMax { get; private set; }
    public bool IsCompleted => GimmickProgress >= GimmickProgressMax;

    public override bool IsAbleToStartProgress(GridCell g) => !IsCompleted && base.IsAbleToStartProgress(g);

    /// <summary>The notice and the credit go to the client whose own work crosses the target before the next refresh.</summary>
    public bool ShowCompleteNotifyIfEnable()
    {
        // IsCompleted goes by the last poll, CalcValveProgress by the present. With a target of
        // 800, a stored 790 and a present 801 give the notice; once a poll has stored 801, it no
        // longer comes.
        if (IsCompleted || _isShownCompleteNotify || Field is not { } field || field.CalcValveProgress(Id) < GimmickProgressMax)
            return false;

        // Keeps the notice and the credit from repeating in the frames before the next poll.
        _isShownCompleteNotify = true;
        BasePopup.Open<PopupDravikFiveNotify>()?.Init(PopupDravikFiveNotify.NotifyType.Valve);
        GimmickArt.PlaySe("se_get_item");
        if (field.MyChara is { IsAlive: true, TeamOfWolf: TeamOfWolf.Human } me)
            me.CompletedValveCount++;
        return true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GimmickProgressMax = (int)(IngameService.CurOfflineMapType.IsTower()
            ? MasterDatas.GetParam("valve_long_tap_tower", 800)
            : MasterDatas.GetParam("valve_long_tap", 2400));
        ProgressMaxValue = BarLength;
        OnUpdateCB = (chara, _) => Turn(chara);
        OnCancelCB = _ => OnSkillCheckEnd?.Invoke();
        // Adding 0 reads the total. A full bar lifts it to at least 999: 700 gains 299, while 1200
        // gains nothing.
        OnCompleteCB = chara => AddWork(chara, Math.Max(0, BarLength - AddWork(chara, 0)));
        Poll(Refresh);
        AddOverlayAsync(PrefabsType.ValveGimmickGauge, gauge => gauge.GetComponent<ValveGimmickGauge>()?.Target = this).Forget();
    }

    private void Turn(PlayerChara chara)
    {
        // Work counts when the callback answers false. With no callback the result is null, which
        // also stops here.
        if (IsCompleted || OnValidateSkillCheckNow?.Invoke() != false)
            return;

        _handle.Rotation += DegreesPerFrame;
        var count = AddWork(chara, DebugService.MapGimmick.GimmickSpeed);
        ShowCompleteNotifyIfEnable();
        if (count % SkillCheckFrames != 0)
            return;

        OnSkillCheckStart?.Invoke(this);

        // Or the same count would start a second check.
        AddWork(chara, 1);
    }

    /// <summary>Returns the character's new total.</summary>
    private int AddWork(PlayerChara chara, int frames)
    {
        var info = IngameCharaService.GetIngamePlayerInfo(chara);
        info.ValveDic.Increment(Id, frames);
        IngameCharaService.SetIngamePlayerInfo(info);
        return info.ValveDic[Id];
    }

    private void Refresh()
    {
        // With no field the last total stays.
        GimmickProgress = Field?.CalcValveProgress(Id) ?? GimmickProgress;
        _spriteDefault.SetActive(!IsCompleted);
        _spriteCompleted.SetActive(IsCompleted);
    }
}
