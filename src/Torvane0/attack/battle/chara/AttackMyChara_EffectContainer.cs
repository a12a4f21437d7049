/*
 * Gives effects a node of their own at a fixed offset.
 */
namespace Torvane0.Outgame;

/// <summary>Marks where effects appear.</summary>
public sealed class AttackMyChara_EffectContainer(Vector2 place) : Component
{
    protected override Node Layout() => new() { LocalPosition = place.WithZ(0) };
}
