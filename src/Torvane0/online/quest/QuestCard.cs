namespace Torvane0.Online;

/// <summary>The pieces of a mode's card: a picture with words on it, all of it one button.</summary>
internal static class QuestCard
{
    public const float Wide = 608;
    public const float Narrow = 300;

    public static Button Of(float width, float height, Node? picture, params ReadOnlySpan<Node?> content) =>
        Tappable(Box(width, height, [picture?.Filling(), .. content]));

    public static Image Scenery(string name) => Sliced($"{ResourcesData.PathTextures}Home/2022/ui/quest_bt_{name}");

    public static Node Titles(Node? title, Node? pitch, float y = 0) =>
        Column(title, pitch).Gap(2).Aligned(Anchor.Left).Wide(344).At(Anchor.Left, 28, y);

    public static Label Footnote(string title) => Outlined(title, Theme.TextLarge).At(Anchor.Bottom, 0, 12);
}
