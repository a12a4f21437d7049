namespace Torvane0.Playtest;

/// <summary>A hand on the arrow keys, which holds one of them at the most.</summary>
internal sealed class ArrowKeys
{
    private Direction _held;

    /// <summary><see cref="Direction.None"/> lets go.</summary>
    public void Hold(Direction direction)
    {
        if (direction == _held)
            return;
        if (_held != Direction.None)
            Input.Queue.KeyUp(KeyOf(_held));
        if (direction != Direction.None)
            Input.Queue.KeyDown(KeyOf(direction));
        _held = direction;
    }

    private static Key KeyOf(Direction direction) => Enum.Parse<Key>(direction.ToString());
}
