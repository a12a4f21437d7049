/*
 * Lays out a login calendar in a frame with nothing added.
 */
namespace Torvane0.Outgame;

/// <summary>The everyday calendar.</summary>
[Prefab(PrefabsType.NormalLoginBonus)]
public sealed class NormalLoginBonusScreen : LoginBonusScreen
{
    protected override Node Layout() => Frame(Calendar());
}
