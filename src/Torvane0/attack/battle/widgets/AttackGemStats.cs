/*
 * Rewrites the gem count whenever the PlayerAttack row is published, and shows 0 while there is no
 * row.
 */
namespace Torvane0.Outgame;

/// <summary>The attack mode's gems.</summary>
public sealed class AttackGemStats : Component
{
    private Label _text = null!;

    protected override Node Layout() => CurrencyPill(Icon("Icons/Reward/AttackGem"), _text = Line());

    protected override void OnStart() => AttackDataService.I.PlayerAttack.Subscribe(row => _text.Text = $"{row?.Gem ?? 0}").AddTo(this);
}
