namespace Torvane0.Content;

/// <summary>One sound as written: a piece of music or an effect.</summary>
public sealed record Score(string Path, int Line)
{
    public double BarSeconds { get; init; } = 1;

    /// <summary>The bars of a loop; 0 for a sound that plays once.</summary>
    public int LoopBars { get; init; }

    /// <summary>Music is stereo and levelled by its average; an effect is mono and levelled by its loudest moment.</summary>
    public bool IsMusic { get; init; }

    /// <summary>Decibels above or below the standard level.</summary>
    public float Level { get; init; }

    public float Reverb { get; init; }

    public float Transpose { get; init; }

    /// <summary>The chords of each bar, which share it evenly.</summary>
    public IReadOnlyList<Chord[]> Chords { get; init; } = [];

    public IReadOnlyList<Track> Tracks { get; init; } = [];
}

/// <summary>One instrument's line. In a loop its bars repeat from <see cref="FirstBar"/> to <see cref="LastBar"/>.</summary>
public sealed record Track(string PatchName, Patch Patch)
{
    /// <summary>Decibels. Every track is levelled first, so tracks of equal volume sound about equally loud.</summary>
    public float Volume { get; init; }

    public float Pan { get; init; }

    public float Transpose { get; init; }

    /// <summary>The octave of chord tones.</summary>
    public int Octave { get; init; } = 4;

    /// <summary>The share of its time for which a note is held.</summary>
    public float Gate { get; init; } = 0.9f;

    /// <summary>The track's share of the score's reverb.</summary>
    public float Wet { get; init; } = 1;

    public int FirstBar { get; init; } = 1;

    public int LastBar { get; init; } = int.MaxValue;

    /// <summary>The steps of each bar, which share it evenly.</summary>
    public IReadOnlyList<Step[]> Bars { get; init; } = [];
}
