/*
 * Counts taps on the panel that opens a goal gate. CountTap adds to the tapping player's own
 * tally, and Refresh, polled twice a second, takes the total from the field, so GimmickProgress
 * follows a tap with a short delay. GoalGate reads IsCompleted on a poll of its own.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Wakes once the map's other work is done; then the taps of all players together open its gate.</summary>
[Prefab(PrefabsType.gimmick_gate_panel, BuiltIn = true)]
public sealed class GatePanel : StageGimmick
{
    private SpriteRenderer _spriteClosed = null!;
    private SpriteRenderer _spriteDefault = null!;
    private SpriteRenderer _spriteCompleted = null!;
    private bool _isLastCompleted;

    public int Id { get; private set; }
    public int GimmickProgress { get; private set; }
    public int GimmickProgressMax { get; private set; }
    public bool IsOn { get; private set; }
    /// <summary>
    /// Before Init both numbers are 0, and this reads true.
    /// </summary>
    public bool IsCompleted => GimmickProgress >= GimmickProgressMax;

    /// <summary>
    /// A selected tower answers for itself; without one the field's valves decide, and with no
    /// field either the panel sleeps.
    /// </summary>
    private static bool IsAwake => TowerService.SelectedTower?.GameModeType.HasCompletedGimmicks() ?? Field?.IsCompletedValves() ?? false;

    public void Init(int index)
    {
        Id = index;
        // The bar fills at once, so each completed bar counts as one tap.
        ProgressMaxValue = OneTap;
        GimmickProgressMax = (int)MasterDatas.GetParam("gate_panel_continuous_tap", 60);
        OnCompleteCB = CountTap;
        Poll(Refresh);
    }

    public override bool IsAbleToStartProgress(GridCell g) => base.IsAbleToStartProgress(g) && IsAwake;

    protected override Node Layout() => new("",
        _spriteClosed = GimmickArt.Upright("gimmick_gate_panel_closed"),
        _spriteDefault = GimmickArt.Upright("gimmick_gate_panel").Hidden(),
        _spriteCompleted = GimmickArt.Upright("gimmick_gate_panel_completed").Hidden());

    protected override void OnCreate()
    {
        base.OnCreate();
        AddOverlayAsync(PrefabsType.GatePanelGimmickGauge, gauge => gauge.AddComponent<GatePanelGimmickGauge>().Target = this).Forget();
    }

    private void CountTap(PlayerChara chara)
    {
        var info = IngameCharaService.GetIngamePlayerInfo(chara);
        info.GatePanelDic.Increment(Id, 1);
        IngameCharaService.SetIngamePlayerInfo(info);
    }

    private void Refresh()
    {
        if (Field is not { } field)
            return;

        GimmickProgress = field.CalcGatePanelProgress(Id);
        IsOn = IsAwake;
        // Compared with the last poll, or the notice and sound would come back twice a second
        // while the panel stays completed.
        if (IsCompleted != _isLastCompleted)
        {
            BasePopup.Open<PopupDravikFiveNotify>()?.Init(PopupDravikFiveNotify.NotifyType.GatePanel);
            GimmickArt.PlaySe("se_get_item");
        }

        _isLastCompleted = IsCompleted;
        _spriteClosed.SetActive(!IsOn);
        _spriteDefault.SetActive(IsOn && !IsCompleted);
        _spriteCompleted.SetActive(IsOn && IsCompleted);
    }
}
