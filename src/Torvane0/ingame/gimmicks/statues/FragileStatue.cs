namespace Torvane0.Ingame.Gimmick;

/// <summary>An ice statue, which only an explosion breaks.</summary>
[Prefab(PrefabsType.gimmick_fragile_statue, BuiltIn = true)]
public sealed class FragileStatue() : BreakableStatue("gimmick_fragile_statue");
