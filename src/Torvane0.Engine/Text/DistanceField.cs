namespace Torvane0.Engine;

/// <summary>Turns an anti-aliased shape into signed distances, from which edges and outlines can be cut sharply at any size.</summary>
internal sealed class DistanceField
{
    private const float Far = 1e9f;

    private float[] _outside = [];
    private float[] _inside = [];
    private float[] _line = [];
    private float[] _bounds = [];
    private int[] _roots = [];
    private int _width;

    /// <summary>The distance in pixels to the shape's edge, positive inside.</summary>
    public float this[int x, int y] => MathF.Sqrt(_inside[y * _width + x]) - MathF.Sqrt(_outside[y * _width + x]);

    public void Compute(ReadOnlySpan<byte> coverage, int width, int height, int stride)
    {
        Reserve(width, height);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
                Seed(y * width + x, coverage[y * stride + x]);
        }

        Spread(_outside, width, height);
        Spread(_inside, width, height);
    }

    private void Reserve(int width, int height)
    {
        _width = width;
        if (_outside.Length < width * height)
        {
            _outside = new float[width * height];
            _inside = new float[width * height];
        }

        var side = Math.Max(width, height) + 1;
        if (_line.Length < side)
        {
            _line = new float[side];
            _bounds = new float[side];
            _roots = new int[side];
        }
    }

    // Partial coverage places the edge inside its pixel, which keeps curves smooth.
    private void Seed(int index, byte coverage)
    {
        var offset = 0.5f - coverage / 255f;
        _outside[index] = coverage == 0 ? Far : offset > 0 ? offset * offset : 0;
        _inside[index] = coverage == byte.MaxValue ? Far : offset < 0 ? offset * offset : 0;
    }

    private void Spread(float[] squares, int width, int height)
    {
        for (var x = 0; x < width; x++)
            SpreadLine(squares, x, width, height);

        for (var y = 0; y < height; y++)
            SpreadLine(squares, y * width, 1, width);
    }

    // The squared distances along a line are the lower envelope of one parabola per sample.
    private void SpreadLine(float[] squares, int start, int step, int length)
    {
        if (IsUniform(squares, start, step, length))
            return;

        var top = 0;
        _line[0] = squares[start];
        _roots[0] = 0;
        _bounds[0] = float.NegativeInfinity;
        for (var i = 1; i < length; i++)
        {
            _line[i] = squares[start + i * step];
            var crossing = Crossing(i, _roots[top]);
            while (crossing <= _bounds[top])
                crossing = Crossing(i, _roots[--top]);

            _roots[++top] = i;
            _bounds[top] = crossing;
        }

        _bounds[top + 1] = float.PositiveInfinity;
        for (int i = 0, current = 0; i < length; i++)
        {
            while (_bounds[current + 1] < i)
                current++;

            var root = _roots[current];
            squares[start + i * step] = _line[root] + (i - root) * (i - root);
        }
    }

    // Most lines of a glyph's box lie wholly outside it, and stay as they are.
    private static bool IsUniform(float[] squares, int start, int step, int length)
    {
        for (var i = 1; i < length; i++)
        {
            if (squares[start + i * step] != squares[start])
                return false;
        }

        return true;
    }

    private float Crossing(int a, int b) => (_line[a] - _line[b] + a * a - b * b) / (2f * (a - b));
}
