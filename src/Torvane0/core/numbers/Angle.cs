/*
 * Stores a rotation as one float of total degrees, from which laps, direction and radians are
 * computed on demand. Factories, operators and the normalising methods all end in the private
 * constructor, the one place that rejects infinity and NaN, so comparisons never meet a NaN. Lap
 * and WithinLap split the total, and the normalised forms build on that split. Equality and order
 * use the total, so 360 is greater than 0 though both point the same way.
 */
namespace Torvane0.Common.Angle;

/// <summary>A rotation that keeps its whole laps, so 360 and 0 differ. It is always finite.</summary>
public readonly record struct Angle : IComparable<Angle>
{
    private const int FullTurn = 360;
    private const int HalfTurn = 180;
    private const float RadiansPerDegree = MathF.PI / HalfTurn;

    private readonly float m_totalDegree;

    private Angle(float totalDegree)
    {
        if (float.IsInfinity(totalDegree))
        {
            throw new NotFiniteNumberException("演算の結果、角度が正の無限大または負の無限大になりました");
        }

        if (float.IsNaN(totalDegree))
        {
            throw new NotFiniteNumberException("演算の結果、角度がNaNになりました");
        }

        m_totalDegree = totalDegree;
    }

    public static Angle Zero => new(0);
    public static Angle Round => new(FullTurn);

    public float TotalDegree => m_totalDegree;
    public float TotalRadian => m_totalDegree * RadiansPerDegree;
    /// <summary>
    /// The cast drops the fraction and the division rounds toward zero, so 450 gives 1, -450 gives
    /// -1 and -359.9 gives 0.
    /// </summary>
    public int Lap => (int)m_totalDegree / FullTurn;

    /// <summary>The direction in (-180, 180].</summary>
    public float NormalizedDegree => WithinLap switch
    {
        > HalfTurn => WithinLap - FullTurn,
        <= -HalfTurn => WithinLap + FullTurn,
        _ => WithinLap,
    };

    /// <summary>The direction in [0, 360).</summary>
    public float PositiveNormalizedDegree => NormalizedDegree >= 0 ? NormalizedDegree : NormalizedDegree + FullTurn;

    public float NormalizedRadian => NormalizedDegree * RadiansPerDegree;
    public float PositiveNormalizedRadian => PositiveNormalizedDegree * RadiansPerDegree;
    public bool IsCircled => Lap != 0;
    /// <summary>
    /// True for 720 or -360, but not for 0, which has made no lap.
    /// </summary>
    public bool IsTrueCircle => IsCircled && WithinLap == 0;
    public bool IsPositive => m_totalDegree >= 0;

    /// <summary>
    /// Keeps the sign of the total: -450 has Lap -1 and leaves -90, which normalises to -90 or, in
    /// the positive form, 270.
    /// </summary>
    private float WithinLap => m_totalDegree - Lap * FullTurn;

    public static Angle FromDegree(float degree) => new(degree);
    /// <summary>
    /// Lap and degree are simply added, so (1, -90) is 270 with Lap 0. A lap count whose degrees
    /// exceed an int throws OverflowException.
    /// </summary>
    public static Angle FromDegree(int lap, float degree) => new(checked(lap * FullTurn) + degree);
    public static Angle FromRadian(float radian) => FromRadian(0, radian);
    public static Angle FromRadian(int lap, float radian) => FromDegree(lap, radian * HalfTurn / MathF.PI);

    public Angle Normalize() => new(NormalizedDegree);
    public Angle PositiveNormalize() => new(PositiveNormalizedDegree);
    public Angle SignReverse() => new(-m_totalDegree);
    public Angle Absolute() => IsPositive ? this : SignReverse();

    /// <summary>The same direction, reached with as many laps the other way round.</summary>
    public Angle Reverse() => FromDegree(-Lap, WithinLap - MathF.Sign(WithinLap) * FullTurn);

    public int CompareTo(Angle other) => m_totalDegree.CompareTo(other.m_totalDegree);

    public override string ToString() => $"{Lap}x + {WithinLap}°";

    public static Angle operator +(Angle left, Angle right) => new(left.m_totalDegree + right.m_totalDegree);
    public static Angle operator -(Angle left, Angle right) => new(left.m_totalDegree - right.m_totalDegree);
    public static Angle operator *(Angle angle, float factor) => new(angle.m_totalDegree * factor);
    /// <summary>
    /// A zero divisor gives infinity or NaN, so the constructor throws.
    /// </summary>
    public static Angle operator /(Angle angle, float divisor) => new(angle.m_totalDegree / divisor);
    public static bool operator <(Angle left, Angle right) => left.m_totalDegree < right.m_totalDegree;
    public static bool operator >(Angle left, Angle right) => left.m_totalDegree > right.m_totalDegree;
    public static bool operator <=(Angle left, Angle right) => left.m_totalDegree <= right.m_totalDegree;
    public static bool operator >=(Angle left, Angle right) => left.m_totalDegree >= right.m_totalDegree;
}
