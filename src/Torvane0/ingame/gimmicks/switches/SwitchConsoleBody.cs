/*
 * Shows one lever as a pair of pictures named after its type, and keeps no flag of its own: the
 * state is read from the thrown picture, and each set flips both together.
 */
namespace Torvane0.Ingame.Gimmick;

public enum SwitchConsoleType { Normal, BeltVertical, BeltHorizontal }

/// <summary>One look of a lever, thrown or not.</summary>
public sealed class SwitchConsoleBody(SwitchConsoleType type) : Component
{
    private SpriteRenderer _on = null!;
    private SpriteRenderer _off = null!;

    public SwitchConsoleType Type => type;

    public bool IsOn
    {
        get => _on.Node.Active;
        set => (_on.Node.Active, _off.Node.Active) = (value, !value);
    }

    protected override Node Layout() =>
        new("", _on = GimmickArt.Upright($"console_{type}_on").Hidden(), _off = GimmickArt.Upright($"console_{type}_off"));
}
