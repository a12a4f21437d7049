/*
 * Animates paper pieces by hand over the full screen. Layout sets them at the left and right edges
 * in turn, with random speeds inward and upward, and OnUpdate moves them through Flutter once the
 * delay has passed. _pieces and _velocities share an index, which also decides a piece's shape,
 * colour, sway and whether it returns.
 */
namespace Torvane0.Ingame.Result;

/// <summary>Paper that bursts from both sides of the screen and flutters down. Taps pass through it.</summary>
public sealed class Confetti : Component
{
    private const int Count = 72;
    private const int OneInHowManyReturn = 4;
    private const float Delay = 0.4f;
    private const float Drag = 2.2f;
    private const float Gravity = 330;

    private static readonly Vector2 Edge = new(340, 590);
    private static readonly Color[] Colors = [Theme.Amber, Theme.Teal, Theme.Rose, Theme.Cream, Theme.Flame];

    private readonly Node[] _pieces = new Node[Count];
    private readonly Vector2[] _velocities = new Vector2[Count];
    private float _age;

    /// <summary>A light fall goes on after the burst.</summary>
    public bool KeepsFalling { get; init; } = true;

    protected override Node Layout()
    {
        for (var i = 0; i < Count; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            var paper = i % 3 == 0 ? Picture("UI/Kit/Sparkle", 24, 24) : Block(Color.White).Sized(10, 18);
            _pieces[i] = paper.Tinted(Colors[i % Colors.Length]).At(Anchor.Center, side * Edge.X, 0).Node;
            // The minus sign turns the speed inward: a piece on the left has side -1 and flies
            // right.
            _velocities[i] = new Vector2(-side * Rng.Range(80f, 1000f), Rng.Range(500f, 1700f));
        }

        return FullScreen(_pieces);
    }

    protected override void OnUpdate()
    {
        _age += Time.Delta;
        for (var i = 0; i < Count && _age > Delay; i++)
            Flutter(_pieces[i], ref _velocities[i], i);
    }

    private void Flutter(Node piece, ref Vector2 velocity, int index)
    {
        // The index varies both pace and starting point, so neighbours do not sway in step; piece
        // 7 runs at pace 5.
        var phase = _age * (3 + index % 5) + index;
        // Drag balances gravity at 330 / 2.2 = 150 units a second, the speed at which a piece
        // settles.
        velocity += (new Vector2(MathF.Sin(phase / 2) * 140, -Gravity) - velocity * Drag) * Time.Delta;
        piece.AnchoredPosition += velocity * Time.Delta;
        piece.LocalAngle = phase * 30;
        piece.LocalScale = new Vector3(MathF.Cos(phase), 1, 1);
        if (piece.AnchoredPosition.Y > -Edge.Y)
            return;

        // A piece that returns keeps its velocity and so comes in at falling speed; one that is
        // not to return is switched off here.
        piece.Active = KeepsFalling && index % OneInHowManyReturn == 0;
        piece.AnchoredPosition = new Vector2(Rng.Range(-Edge.X, Edge.X), Edge.Y);
    }
}
