/*
 * Lays gems, coins and the advert-skip button over a dark strip, and switches its own node by
 * IsNow.
 */
namespace Torvane0.Outgame;

/// <summary>Takes the common header's place while the attack mode shows.</summary>
public sealed class AttackHeader : Component
{
    public void Refresh(AttackFlagData data) => SetActive(data.IsNow);

    protected override Node Layout() => Row(
            Block(Theme.Ink.WithAlpha(0.86f)).Filling(),
            Node.Create<AttackGemStats>(),
            Node.Create<AttackCoinStats>().Growing(),
            Node.Create<ButtonAttackAdSkip>())
        .Gap(8).Padded(12, 0).Across(Anchor.Top, Theme.HeaderHeight);

    /// <summary>
    /// Bound to the component's life, not its visibility, so a hidden header still hears the flag
    /// that brings it back.
    /// </summary>
    protected override void OnStart() => AttackFlagService.I.Data.Subscribe(Refresh).AddTo(this);
}
