namespace Torvane0.Playtest;

/// <summary>What the benchmarks share.</summary>
internal static class Bench
{
    /// <summary>Launches the game in this process and plays one of the journeys' steps.</summary>
    public static ScriptRun Launch(TempFolder data, string step)
    {
        var run = new ScriptRun(new ScriptJob("bench", data.Path));
        Play(run, step);
        return run;
    }

    public static void Play(ScriptRun run, string step)
    {
        foreach (var line in ScriptLine.Read(Path.Combine(Repository.Journeys, "steps", step + ".play")))
            run.Do(line);
    }

    /// <summary>The textures that the frame draws.</summary>
    public static HashSet<Texture> TexturesOf(DrawList frame)
    {
        var textures = new HashSet<Texture>();
        foreach (var batch in frame.Batches)
        {
            for (int slot = 0; slot < batch.TextureCount; slot++)
                textures.Add(batch.Textures[slot]);
        }
        return textures;
    }
}
