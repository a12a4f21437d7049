/*
 * Writes the coin total and then decides by mode whether the plate is shown; without a player,
 * both stay as they were.
 */
namespace Torvane0.Ingame;

/// <summary>The player's coins, in the modes where boxes give them.</summary>
public sealed class IngameMoneyUI : BaseRefresher
{
    private Label _text = null!;

    public override void Refresh()
    {
        if (ThisMatch.Me is not { } me)
            return;

        _text.Text = "青銭" + $"{PlayerDatas.PlayerEntity.Coin}".Size(32);
        // In Vs100 the answer depends on the player, so the plate goes away at the first refresh
        // after an infection.
        SetActive(ThisMatch.Mode switch
        {
            VorgelGameMode.DravikFive or VorgelGameMode.Wolf => false,
            VorgelGameMode.Vs100 => !me.IsInfection,
            _ => true,
        });
    }

    protected override Node Layout()
    {
        _text = Outlined(size: Theme.TextSmall).Aligned(Anchor.Right).Growing();
        _text.MinFontSize = 9;
        return Hud.Plate(Icon("Icons/Reward/Coin", 36), _text);
    }
}
