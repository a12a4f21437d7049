/*
 * Keeps a power view hidden until ShowAsync fills it with the values before and after, shows it
 * for two seconds and hides it; the task ends only then, so a caller can await the whole display.
 */
namespace Torvane0.Outgame;

/// <summary>The banner that tells for a moment how much the party's power rose.</summary>
public sealed class AttackHomeTotalAttackValueChanged : Component
{
    private const float Seconds = 2;

    private AttackChangedPowerInfoView _view = null!;

    public async Task ShowAsync(
        (AttackTotalAttackValueType Type, BigInteger Before, BigInteger After) partyChangedTotalAttackValue,
        CancellationToken cancellationToken)
    {
        _view.SetPowerUpText(partyChangedTotalAttackValue);
        _view.SetActive(true);
        await Wait.Seconds(Seconds, cancellationToken);
        _view.SetActive(false);
    }

    protected override Node Layout() => Column(_view = Node.Create<AttackChangedPowerInfoView>().Hidden());
}
