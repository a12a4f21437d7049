/*
 * Works what needs a tap and not a held key, such as loads, statues and pillars, and rides ice and
 * belts. Apart from Slide, the public methods use Approach to reach a cell by the target and wait
 * for calm, then turn with Face and press Space with Tap. Time passes through Step, which throws
 * on death or at the deadline, so the waiting loops need no limit of their own.
 */
namespace Torvane0.Playtest;

// What is worked by single taps, and floors that do the steering.
partial class Dodger
{
    private const int TapFrames = 12;
    private const int CalmToTap = 3;
    private const float PinSlack = 20;

    public void Push(PushableObject load, Direction way, int cells)
    {
        // The load moves, so the cell behind it is read anew each round. For three cells the calm
        // asked for is 11 steps, then 2 and 2.
        for (var left = cells; left > 0; left--)
        {
            // The first push lights a barrel, so it waits for time enough for them all.
            var (behind, calm) = (load.CurGrid.Position.NextByDir(way.GetReverseDir()), left == cells ? 2 + 3 * cells : 2);
            Approach([behind], () => Here == behind && IsCalm(calm));
            Face(way);
            Tap();
            Step(TapFrames / 2);
        }
    }

    public void Slide(Direction way)
    {
        _keys.Hold(way);
        Step(3);
        _keys.Hold(Direction.None);
        // A rest on ice or a belt does not count as the end while the floor would still carry the
        // character on.
        while (!Me.IsAtRest || Forced(Here, way) != Direction.None)
            Step();
        Step(2);
    }

    public void Strike(IReadOnlyList<Vector2Int> statues)
    {
        StandBefore(statues, CalmToTap);
        Tap();
    }

    public void Spin(IReadOnlyList<Vector2Int> pillars)
    {
        StandBefore(pillars, CalmToStart);
        Tap();
        // Approach steps at least one frame, so time passes between two looks at the wheel.
        while (Scene.Find<PopupIngameSpin>() is not null)
        {
            // A step aside ends the spin.
            Approach([Here], () => IsCalm(CalmToTap));
            if (WheelInPlay() is { } wheel && Math.Abs((wheel.PinAngle - wheel.WheelAngle).NormalizedDegree) < PinSlack)
                Tap();
        }
    }

    private static CellPopupIngameSpinData? WheelInPlay() => Scene.FindAll<CellPopupIngameSpin>()
        .Find(cell => cell.Data.Value.State == StateIngameSpinWheel.Now)?.Data.Value;

    /// <summary>The way that ice or a belt takes whoever has walked onto a cell.</summary>
    private static Direction Forced(Vector2Int cell, Direction heading) =>
        heading != Direction.None && Field.IsExistsIce(new GridCell(cell)) && IsOpen(cell.NextByDir(heading))
            ? heading
            : Field.GetBeltDirection(new GridCell(cell));

    private void StandBefore(IReadOnlyList<Vector2Int> gimmicks, int calmSteps)
    {
        List<Vector2Int> stands = [.. gimmicks.SelectMany(Beside).Where(cell => !FloorHazards.IsTrap(cell))];
        Approach(stands, () => stands.Contains(Here) && IsCalm(calmSteps));
        Face(Ways.First(way => gimmicks.Contains(Here.NextByDir(way))));
    }

    /// <summary>
    /// Six frames down and six up, so that two taps in a row are separate presses.
    /// </summary>
    private void Tap()
    {
        Input.Queue.KeyDown(Key.Space);
        Step(TapFrames / 2);
        Input.Queue.KeyUp(Key.Space);
        Step(TapFrames / 2);
    }
}
