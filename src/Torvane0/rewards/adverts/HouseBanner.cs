/*
 * Draws one card with an icon, a title and a text, picked at random from a fixed table each time
 * the layout is built.
 */
namespace Torvane0.Rewards;

/// <summary>A card that recommends one of the game's own pleasures.</summary>
public sealed class HouseBanner : Component
{
    private static readonly (string Icon, string Title, string Text)[] Pitches =
    [
        ("Icons/Reward/GoldenEgg", "ペットと出かけよう", "たまごから生まれた相棒が\nスキルで冒険を助けてくれるぞ"),
        ("Icons/Reward/Skin", "スキンを集めよう", "同じスキンを集めると\n色ちがいが手に入るぞ"),
        ("Icons/Mode/Friend", "友だちと遊ぼう", "ルームIDを伝えれば\nいっしょに逃げられるぞ"),
        ("Icons/Mode/Tower", "試練に挑もう", "塔をのぼって\n豪華な報酬を手に入れよう"),
    ];

    protected override Node Layout()
    {
        // The range follows the table's length, so a new row joins the draw without a change here.
        var (icon, title, text) = Pitches[Rng.Range(0, Pitches.Length)];
        return Card(Showcase(Icon(icon, 136), 240), GoldText(title, Theme.TextTitle), Paragraph(text));
    }
}
