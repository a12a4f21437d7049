namespace Torvane0.Ingame;

/// <summary>The plates that remind the player how a mode is won.</summary>
internal static class MissionPanels
{
    [Prefab(PrefabsType.MissionPanelLeft)]
    public static Node Gati() =>
        Hud.Plate(Icon("Icons/Mode/Gati", 36), Outlined("最後まで生き残れ", Theme.TextSmall).Growing()).At(Anchor.TopLeft);

    /// <summary>Its title stands in the room that the canvas leaves above it.</summary>
    [Prefab(PrefabsType.WolfMissionPanelLeft)]
    public static Node Wolf() => Hud.Plated(Column(
        Outlined("勝利条件", Theme.TextSmall).Tinted(Theme.Amber).At(Anchor.TopLeft, 8, 27),
        Goal("Icons/Menu/Human", "バルブを全て解除"),
        Goal("Icons/Menu/Monster", "人間を全滅させる"))).Gap(0).Padded(8, 4).Wide(Hud.SideWidth).At(Anchor.TopLeft);

    private static Node Goal(string icon, string text) => Row(Icon(icon, 30), Line(text, Theme.TextSmall).Growing()).Gap(4).Tall(32);
}
