using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>What the lottery's layouts share.</summary>
internal static class LotteryLook
{
    public const string Show = "Show";
    public const string Hide = "Hide";
    public const string Parts = "Outgame/Lottery/";

    /// <summary>A first state that leaves a panel as its layout built it.</summary>
    public static readonly Clip Idle = new("Idle");

    public static readonly Clip HidePanel = new Clip(Hide, 0.2f).Alpha("Panel", 1, 0).Active("Panel", true, false);

    private static readonly Color[] GradeColors = [Theme.Amber, Theme.Muted, Color.Hex(0xe08a4e), Theme.Rose, Theme.Teal, Theme.Flame];

    public static Color ColorOf(LotteryWinningGrade grade) => GradeColors[(int)grade - 1];

    /// <summary>Brings in the hidden child "Panel".</summary>
    public static Clip ShowPanel(string name, float length) =>
        new Clip(name, length, Ease.OutQuad).Active("Panel", true).Alpha("Panel", (0f, 0f), (0.2f, 1f));

    public static Button SkipAllButton() => SmallButton("すべてスキップ", Tone.Violet).Wide(200).At(Anchor.TopRight, -12, -12);

    /// <summary>Two sets of bulbs that light in turn.</summary>
    public static Node Bulbs(string name, float width, float height) => Box(
            width, height, Sliced($"{Parts}{name}A").Named("A").Filling(), Sliced($"{Parts}{name}B").Named("B").Filling())
        .At(Anchor.Center).With(new Animator(new Clip("Blink", 0.8f).Alpha("A", 1, 0, 1).Alpha("B", 0, 1, 0).Looping()));
}
