namespace Torvane0.Outgame;

/// <summary>A campaign's calendar, under a garland.</summary>
[Prefab(PrefabsType.SpecialLoginBonus)]
public sealed class SpecialLoginBonusScreen : LoginBonusScreen
{
    protected override Node Layout() => Frame(Calendar().Holding(Highlight(), Chip("期間限定", Theme.Rose).At(Anchor.TopLeft, 16, 20)));
}
