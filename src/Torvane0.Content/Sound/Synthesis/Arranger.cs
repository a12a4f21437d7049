/*
 * Lays a track's bars out in time and resolves each step to notes with a start, a length and a
 * pitch. StepsOf repeats the bars over the track's range, and Arrange walks the steps in order,
 * because a hold lengthens the notes that came just before it. PitchesOf finds the pitches, asking
 * ChordAt for the harmony where a step needs it.
 */
namespace Torvane0.Content;

/// <summary>Turns a track's bars into timed notes.</summary>
internal static class Arranger
{
    private const float OffBeatVelocity = 0.85f;

    public static List<Note> Arrange(Score score, Track track)
    {
        var notes = new List<Note>();
        // How many notes at the end of the list a hold lengthens. It outlives the bar, so a hold
        // that opens a bar continues the last note of the bar before.
        var held = 0;
        foreach (var (bar, index, steps) in StepsOf(score, track))
        {
            var step = steps[index];
            var seconds = score.BarSeconds / steps.Length;
            if (step.Kind == StepKind.Hold)
            {
                for (var i = notes.Count - held; i < notes.Count; i++)
                {
                    notes[i] = notes[i] with { Seconds = notes[i].Seconds + seconds };
                }

                continue;
            }

            var start = bar * score.BarSeconds + index * seconds;
            var velocity = step.Velocity * (score.IsMusic && index % 2 == 1 ? OffBeatVelocity : 1);
            var pitches = PitchesOf(step, score, track, bar, index / (double)steps.Length).ToList();
            notes.AddRange(pitches.Select(pitch => new Note(start, seconds, pitch, step.Glide, velocity)));
            // A rest has no pitches and sets this to 0, so holds after it prolong the rest.
            held = pitches.Count;
        }

        // The gate comes last, so it shortens the whole held length and not just the first step.
        return notes.ConvertAll(note => note with { Seconds = note.Seconds * track.Gate });
    }

    private static IEnumerable<(int Bar, int Index, Step[] Steps)> StepsOf(Score score, Track track)
    {
        var first = track.FirstBar - 1;
        // With FirstBar 3, two bars, LoopBars 8 and LastBar 8 or more, bars 2 to 7 counted from
        // zero are filled, each bar three times. Without a loop the bars play once.
        var end = Math.Min(track.LastBar, score.LoopBars > 0 ? score.LoopBars : first + track.Bars.Count);
        for (var bar = first; bar < end && track.Bars.Count > 0; bar++)
        {
            var steps = track.Bars[(bar - first) % track.Bars.Count];
            for (var index = 0; index < steps.Length; index++)
            {
                yield return (bar, index, steps);
            }
        }
    }

    private static IEnumerable<float> PitchesOf(Step step, Score score, Track track, int bar, double shareOfBar)
    {
        var pitches = step.Kind switch
        {
            StepKind.Hit => [track.Patch.Pitch - score.Transpose],
            StepKind.Chord => ChordAt(score, bar, shareOfBar).Voicing(track.Octave),
            StepKind.ChordTone => [ChordAt(score, bar, shareOfBar).Tone(step.ChordTone, track.Octave)],
            _ => step.Pitches,
        };
        return pitches.Select(pitch => pitch + track.Transpose + score.Transpose);
    }

    private static Chord ChordAt(Score score, int bar, double shareOfBar)
    {
        var chords = score.Chords[bar % score.Chords.Count];
        // With 8 steps and 2 chords, steps 0 to 3 take the first chord and 4 to 7 the second. The
        // small addend keeps a product that rounds to just under a whole number from picking the
        // chord before.
        return chords[(int)(shareOfBar * chords.Length + 1e-6)];
    }
}

internal readonly record struct Note(double Start, double Seconds, float Pitch, float Glide, float Velocity);
