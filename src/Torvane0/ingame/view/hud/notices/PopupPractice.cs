/*
 * Fills the Emblem of the common popup with three rows, on moving, searching and escaping, each
 * built by Tip as an icon beside a title and its detail.
 */
namespace Torvane0.Ingame;

/// <summary>Opens the practice match with how to play.</summary>
public sealed class PopupPractice : PopupCommon
{
    protected override Node Emblem() => Well(
        Tip("UI/Hud/Drag", "ドラッグで移動", "矢印キーやWASDでも歩けます"),
        Tip("Icons/Menu/Chest", "長押しで調べる", "スペースキーでも調べられます"),
        Tip("Icons/Menu/Monster", "ヴォルゲから逃げる", "つかまらずに生き残ろう")).Gap(Theme.Gap);

    private static Node Tip(string icon, string title, string detail) =>
        Row(Icon(icon, 72), Column(Outlined(title, Theme.TextLarge), Caption(detail)).Gap(0).Aligned(Anchor.Left).Growing());
}
