/*
 * Fills a bar and a percentage from the runner's position between start and goal. Both ends arrive
 * through static setters, the goal's from RunGoal.OnStart, so neither side needs a reference to
 * this view. OnUpdate then compares positions each frame.
 */
namespace Torvane0.Run.Ingame;

/// <summary>How far the human has come, as a ratio of squared distances: the bar quickens towards the goal.</summary>
public sealed class RunProgressSlider : Component
{
    private static RunCharaController? _chara;
    private static Vector3 _startPos;
    private static Vector3 _goalPos;

    private Slider _slider = null!;
    private Label _text = null!;
    /// <summary>
    /// No real percentage is -1, so the first update writes the text; later ones write it only when
    /// the whole number changes.
    /// </summary>
    private int _shownPercent = -1;

    /// <summary>
    /// The start is taken at the moment of assignment, so the runner must already stand in its
    /// place.
    /// </summary>
    public static RunCharaController MyChara { set => (_chara, _startPos) = (value, value.Node.Position); }

    public static RunGoal Goal { set => _goalPos = value.Node.Position; }

    protected override Node Layout() => Hud.Plate(
            Icon("Icons/Mode/Run", 40),
            _slider = Gauge().Growing(),
            Icon("Textures/Outgame/Run/txt_run_goal", 44),
            _text = Outlined().Wide(112))
        .Gap(8).Sized(Screen.Width - 2 * Theme.Gap, 56);

    protected override void OnUpdate()
    {
        // After a death the bar stays where it was.
        if (_chara is null or { HasDead: true })
            return;
        var whole = Vector3.DistanceSquared(_startPos, _goalPos);
        // With the goal 100 away and the runner at 50, this is 2500 / 10000, or 25 percent.
        // Reaching the goal, or a start that equals the goal, gives 1.
        var ratio = _chara.HasGoal || whole == 0 ? 1 : Math.Min(Vector3.DistanceSquared(_startPos, _chara.Node.Position) / whole, 1);
        _slider.NormalizedValue = ratio;

        var percent = (int)MathF.Round(ratio * 100);
        if (percent != _shownPercent)
            (_shownPercent, _text.Text) = (percent, $"{percent:000}".Yellow() + "/100");
    }

    protected override void OnDestroy() => _chara = null;
}
