/*
 * Parses a score file and registers each of its sounds as bundle data under a key made from its
 * content. The shared patches are parsed first with the same parser, which keeps them for the file
 * itself. Rendering is left to a callback, which also rejects a sound in which SoundFlaws finds a
 * flaw.
 */
using System.Text.Json;

namespace Torvane0.Content;

/// <summary>Every sound of a score file is an addressable asset.</summary>
internal sealed class ScoreImporter : Importer
{
    private const string PatchesPath = "sound/_patches.score";

    /// <summary>Raise it when the synthesiser changes, so that cached sounds are rendered again.</summary>
    private const int SynthesiserVersion = 1;

    private static readonly JsonSerializerOptions WithTuples = new() { IncludeFields = true };

    public override bool Accepts(SourceFile source) => source.Is("sound", ".score");

    public override void Import(SourceFile source, ImportContext context)
    {
        var parser = new ScoreParser();
        // Errors are ignored here because the patches file is also imported on its own, which
        // reports them.
        if (source.Path != PatchesPath && context.Find(PatchesPath) is { } patches)
            parser.Parse(patches.Text, (_, _) => { });

        foreach (var score in parser.Parse(source.Text, (line, message) => source.Error(line, 1, message)))
        {
            // The line is zeroed so that moving a sound within its file leaves the key unchanged.
            // Tuples keep their values in fields, which the serialiser skips unless told
            // otherwise.
            string key = SynthesiserVersion + JsonSerializer.Serialize(score with { Line = 0 }, WithTuples);
            context.AddData(score.Path, Delivery.Bundle, key, () => Render(score));
        }
    }

    private static byte[] Render(Score score)
    {
        byte[] packed = Synthesiser.Render(score);
        return SoundFlaws.Find(new AudioClip(score.Path, packed), isLoop: score.LoopBars > 0, score.IsMusic) is { } flaw
            ? throw new SourceException(score.Line, 1, $"{score.Path} {flaw}")
            : packed;
    }
}
