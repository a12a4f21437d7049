/*
 * Holds three named figures as ready-made texts; the caller does the formatting. The labels are
 * created with the object and not in Layout, and GatiBattleBlueStatus reads their texts back to
 * pass them to the details popup.
 */
namespace Torvane0.Outgame.GatiBattle;

/// <summary>The level, life time and speed of a party's monster.</summary>
public sealed class GatiBlueStatusComponents : Component
{
    public Label LevelText { get; } = Line().Tinted(Theme.Amber);
    public Label LifeTimeText { get; } = Line();
    public Label SpeedText { get; } = Line();

    public void Show(string levelText, string lifeTimeText, string speedText) =>
        (LevelText.Text, LifeTimeText.Text, SpeedText.Text) = (levelText, lifeTimeText, speedText);

    protected override Node Layout() => Column(Figure("レベル", LevelText), Figure("変身時間", LifeTimeText), Figure("スピード", SpeedText)).Gap(0);

    private static Node Figure(string name, Label value) => Row(Caption(name), Spring(), value).Tall(34);
}
