namespace Torvane0.Outgame;

/// <summary>The page of a machine with special prices. The base page prices its two buttons.</summary>
[Prefab(PrefabsType.GachaContentPurchaseOnly)]
public sealed class GachaContentPurchaseOnly : GachaContent
{
    private Tone TenDrawTone { get; init; } = Tone.Amber;

    [Prefab(PrefabsType.GachaContentPurchaseOnlyPink)]
    public static Node Pink() => Node.Create(new GachaContentPurchaseOnly { TenDrawTone = Tone.Rose });

    protected override Node Layout() => Page(DrawRow(
        Promise("10回なら☆3以上が1つ確定！"),
        Node.Create(new GachaDrawButton { Tone = Tone.Flame }).Named("DrawOne"),
        Node.Create(new GachaDrawButton { Tone = TenDrawTone }).Named("DrawTen")));
}
