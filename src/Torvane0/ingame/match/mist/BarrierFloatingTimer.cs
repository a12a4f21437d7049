/*
 * Shows a character's remaining time as a number and a slider, both worked out from BarrierTime
 * and TimeLimitOnBarrier.
 */
namespace Torvane0.Ingame;

/// <summary>The seconds that a human in the mist has left.</summary>
[Prefab(PrefabsType.BarrierTimer)]
public sealed class BarrierFloatingTimer : IngameFloatingTimer<PlayerChara>
{
    public override void Refresh()
    {
        base.Refresh();
        if (!Node.Active || Target is not { IsAlive: true } chara)
            return;

        RefreshOffset(chara.Skin.SkinSize);
        // With a limit of 10 and 3.4 spent, 6.6 is left: the text rounds to 07 and the slider
        // stands at 0.66. The text stops at 00 once the limit is passed.
        _text.Text = $"{Math.Max(chara.TimeLimitOnBarrier - chara.BarrierTime, 0):00}";
        _slider.Value = 1 - chara.BarrierTime / chara.TimeLimitOnBarrier;
    }

    public override bool IsActive() =>
        IngameService.HasCompletedCountDown
        && Target is { IsAlive: true, IsVisible: true, IsGatiPartyNpc: false, IsInfection: false, IsDead: false } chara
        && (chara.IsStandingOnBarrier || chara.IsStandingOnWall || IsInPoison(chara));

    protected override Node Layout() => TimerLayout("Textures/Ingame/UserIcon/UserIconGasMask", Theme.Flame, lift: 28);

    /// <summary>
    /// Venom counts as mist only on a field whose venom is of the Barrier type.
    /// </summary>
    private static bool IsInPoison(PlayerChara chara) => GridController.Instance?.VenomType == VenomType.Barrier && chara.IsStandingOnVenom;
}
