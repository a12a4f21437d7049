/*
 * Redraws the coin pill whenever the PlayerAttack property emits.
 */
namespace Torvane0.Outgame;

/// <summary>The player's attack coins.</summary>
public sealed class AttackCoinStats : Component
{
    private Label _text = null!;

    /// <summary>
    /// A missing player record reads as "0" rather than leaving the old amount on display.
    /// </summary>
    public void Refresh(PlayerAttackEntity? playerData) => _text.Text = playerData?.Coin.ToReadableString() ?? "0";

    protected override Node Layout() => CurrencyPill(Icon("Icons/Reward/AttackCoin", 40), _text = Outlined());

    protected override void OnStart() => AttackDataService.I.PlayerAttack.Subscribe(Refresh).AddTo(this);
}
