namespace Torvane0.Engine;

/// <summary>A value that each particle draws from a range. A number or a pair converts to it.</summary>
public readonly record struct Spread(float Min, float Max)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static implicit operator Spread((float Min, float Max) range) => new(range.Min, range.Max);

    public float At(float t) => Min + (Max - Min) * t;
}

/// <summary>What a particle effect looks like. Lengths are in the node's units, times in seconds, angles in degrees.</summary>
public sealed record Emitter
{
    /// <summary>A soft dot when there is none.</summary>
    public Sprite? Sprite { get; init; }
    public Shading Shading { get; init; } = Shading.Additive;

    /// <summary>How long one round of emission lasts.</summary>
    public float Duration { get; init; } = 1;
    public bool Loops { get; init; }

    /// <summary>Particles at the start of each round.</summary>
    public int Burst { get; init; }

    /// <summary>Particles a second.</summary>
    public float Rate { get; init; }
    public Spread Lifetime { get; init; } = 1;

    /// <summary>They are born anywhere in a box of this size, then moved <see cref="Radius"/> along their direction.</summary>
    public Vector2 Area { get; init; }
    public Spread Radius { get; init; }

    /// <summary>Anticlockwise from the right.</summary>
    public Spread Direction { get; init; } = (0, 360);
    public Spread Speed { get; init; }
    public Vector2 Gravity { get; init; }

    /// <summary>How fast the first speed dies away; at 1 about a third is left after a second.</summary>
    public float Drag { get; init; }

    /// <summary>Particles stay where they were born when the node moves on.</summary>
    public bool LeavesTrail { get; init; }

    public Spread Size { get; init; } = 0.25f;

    /// <summary>The size at death, as a share of the size at birth.</summary>
    public float EndScale { get; init; } = 1;

    /// <summary>Above 0, a particle points along its direction and is this many times as long as wide.</summary>
    public float Stretch { get; init; }
    public Spread Angle { get; init; }
    public Spread Spin { get; init; }

    /// <summary>Each particle takes one.</summary>
    public IReadOnlyList<Color> Colors { get; init; } = [Color.White];

    /// <summary>The colour that all turn to; none keeps their own.</summary>
    public Color? EndColor { get; init; }

    /// <summary>The shares of a life spent fading in and out.</summary>
    public float FadeIn { get; init; } = 0.1f;
    public float FadeOut { get; init; } = 0.5f;
}
