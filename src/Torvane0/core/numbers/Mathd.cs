namespace Torvane0.Utils.DoubleUtil;

/// <summary>The larger and smaller of two doubles by plain comparison, so a NaN does not always win as in <see cref="Math"/>.</summary>
public static class Mathd
{
    public static double Max(double x, double y) => x >= y ? x : y;

    public static double Min(double x, double y) => x >= y ? y : x;
}
