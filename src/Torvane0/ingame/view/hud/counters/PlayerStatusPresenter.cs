/*
 * Shows one bar for each of four passive statuses. Layout creates the bars through Status, which
 * also records them in _bars; OnUpdate then sets each bar from the player's rate and hides those
 * at zero. Refresh decides separately, by mode, whether the whole column is shown.
 */
namespace Torvane0.Ingame;

/// <summary>A bar for the time left of each status that the player has.</summary>
[Prefab(PrefabsType.RaceStatus)]
public sealed class PlayerStatusPresenter : BaseRefresher
{
    private (PassiveStatusType Type, Slider Bar)[] _bars = [];

    public override void Refresh()
    {
        // The order matters: modes that settle the answer alone come first and need no player.
        // Otherwise only an infected player in survival loses the column, and without a player the
        // visibility stays as it is.
        if (ThisMatch.IsGati || ThisMatch.IsRace)
            SetActive(true);
        else if (ThisMatch.Mode is VorgelGameMode.DravikFive or VorgelGameMode.Wolf || ThisMatch.IsTower)
            SetActive(false);
        else if (ThisMatch.Me is { } me)
            SetActive(!(ThisMatch.IsSurvival && me.IsInfection));
    }

    protected override Node Layout() => Column(
        Status(PassiveStatusType.SpeedUp, "Textures/Ingame/UserIcon/UserIconSpeedUp", Theme.Amber),
        Status(PassiveStatusType.ToleranceToBarrier, "Textures/Ingame/UserIcon/UserIconGasMask", Theme.Teal),
        Status(PassiveStatusType.SpeedDown, "Textures/Ingame/UserIcon/UserIconSpeedDown", Theme.Flame),
        Status(PassiveStatusType.Confusion, "Textures/Ingame/UserIcon/UserIconConfusion", Theme.Rose)).Gap(4).Wide(Hud.SideWidth);

    protected override void OnUpdate()
    {
        if (ThisMatch.Me is not { } me)
            return;

        foreach (var (type, bar) in _bars)
        {
            bar.Value = me.PassiveStatus.GetRate(type);
            bar.Node.Parent!.Active = bar.Value > 0;
        }
    }

    private Node Status(PassiveStatusType type, string icon, Color color)
    {
        // The bar must sit directly in its plate, since OnUpdate shows and hides the plate as the
        // bar's parent.
        var bar = Gauge(color, 18).Wide(140);
        _bars = [.. _bars, (type, bar)];
        return Hud.Plate(Icon(icon, 34), bar).Hidden();
    }
}
