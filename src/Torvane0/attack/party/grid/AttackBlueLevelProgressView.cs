/*
 * Draws a level label over a gauge that has three looks: still filling, ready to rise, or maxed.
 * The five-argument SetUp writes the level, the gauge and the copy count in one call, while a
 * thumbnail writes its own level text and calls the two-argument one. Layout makes the labels and
 * nodes, so it must have run before any setter is called.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>A monster's level over the bar of copies that it needs for the next.</summary>
public sealed class AttackBlueLevelProgressView(bool hasExpText) : Component
{
    private Label _levelText = null!;
    private Label? _levelProgressText;
    private Slider _progressSlider = null!;
    private Node _progressFilledImage = null!;
    private Node _levelMaxIcon = null!;
    private Node _upIcon = null!;

    public void SetUp(int level, int currentExp, int maxExp, float levelProgress, bool isMaxLevel)
    {
        SetLevelText(level);
        SetUp(levelProgress, isMaxLevel);
        // At the top level the count reads as full: with a maxExp of 10 it shows 10/10, whatever
        // currentExp holds.
        SetLevelProgressText(isMaxLevel ? maxExp : currentExp, maxExp);
    }

    public void SetUp(float levelProgress, bool isMaxLevel)
    {
        _progressSlider.Value = levelProgress;
        _progressFilledImage.SetActive(levelProgress >= 1 || isMaxLevel);
        // A progress of 1 lights the rise icon only below the top level; at the top, MAX takes its
        // place.
        _upIcon.SetActive(levelProgress >= 1 && !isMaxLevel);
        _levelMaxIcon.SetActive(isMaxLevel);
    }

    public void SetLevelText(int level) => _levelText.Text = $"Lv.{level}";

    public void SetLevelText(int beforeLevel, int afterLevel) => _levelText.Text = $"Lv.{beforeLevel}→{$"{afterLevel}".Green()}";

    /// <summary>
    /// Without hasExpText the label is null and the call does nothing.
    /// </summary>
    public void SetLevelProgressText(int currentValue, int maxValue) =>
        _levelProgressText?.Text = $"{$"{currentValue}".Yellow()}/{maxValue}";

    protected override Node Layout() => Column(
        Row(
            _levelText = Outlined(size: hasExpText ? Theme.TextLarge : Theme.TextSmall),
            hasExpText ? Spring() : null,
            _levelProgressText = hasExpText ? Outlined() : null),
        _progressSlider = Gauge(Theme.Flame, hasExpText ? 28 : 20).Holding(
            _progressFilledImage = Sliced("UI/Kit/Capsule").Tinted(Theme.Amber).Filling(4),
            _levelMaxIcon = Outlined("MAX", Theme.TextSmall).At(Anchor.Center),
            _upIcon = Icon("Prefabs/Attack/AttackParty/Rise", 32).At(Anchor.Right, 8, 4).With(new Animator(Motion.Pulse)))).Gap(2);
}
