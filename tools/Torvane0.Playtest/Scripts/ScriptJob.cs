using System.Text.Json;

namespace Torvane0.Playtest;

/// <summary>A script to play and how far it has got. It is handed from one process to the next at a restart.</summary>
public sealed record ScriptJob(string Script, string Data)
{
    private static readonly TimeSpan StandardOffset = TimeSpan.FromHours(9);

    public string Profile { get; init; } = Desktop.Profile.DefaultName;

    /// <summary>The backend to play against; without one it is embedded.</summary>
    public string? Invite { get; init; }

    public int Seed { get; init; } = 1;

    public Flavour Flavour { get; init; } = ApplicationExtension.Flavour;

    public string? Shots { get; init; }

    /// <summary>Where remembered values are kept. The clients of one journey share it.</summary>
    public string Notes { get; init; } = Path.Combine(Data, "notes");

    /// <summary>Set for a client of a party.</summary>
    public PartySeat? Seat { get; init; }

    /// <summary>Ten in the morning on the day that the content is built for, well clear of both ends of the game's days.</summary>
    public DateTimeOffset Clock { get; init; } = new(Repository.Today, new TimeOnly(10, 0), StandardOffset);

    /// <summary>The time zone that the device has moved to, if any; before that it has the clock's offset.</summary>
    public string? Zone { get; init; }

    public int NextLine { get; init; }

    /// <summary>Plays the script through all of its restarts. True when it held.</summary>
    public bool Play(TextWriter output)
    {
        ScriptCommands.Validate(ScriptLine.Read(Script));
        using var folder = new TempFolder();
        string file = Path.Combine(folder.Path, "job.json");
        Write(file);
        for (int line = NextLine; ;)
        {
            int exitCode = SelfProcess.Run(output, "client", file);
            int next = Read(file).NextLine;
            if (next == line)
                return exitCode == 0;
            line = next;
        }
    }

    public static ScriptJob Read(string path) => JsonSerializer.Deserialize<ScriptJob>(File.ReadAllText(path))!;

    public void Write(string path) => File.WriteAllText(path, JsonSerializer.Serialize(this));
}
