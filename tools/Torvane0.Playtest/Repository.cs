using System.Diagnostics;
using Torvane0.Content;

namespace Torvane0.Playtest;

/// <summary>The checkout that this tool was built in, and its content build.</summary>
internal static class Repository
{
    private static ContentOptions Content { get; set; } = ContentOptions.ForThisRepository();

    public static string Journeys => Path.Combine(Content.Root, "tests", "journeys");

    /// <summary>The game as ./play starts it.</summary>
    public static string Game => Path.Combine(Content.Root, "artifacts", "bin", "Torvane0.Desktop", "release", "Torvane0.Desktop.dll");

    /// <summary>Where a failed script leaves its picture.</summary>
    public static string Failures => Path.Combine(Content.Root, "artifacts", "failures");

    public static bool BuildContent(bool check = false, int? roomSize = null)
    {
        var options = Content with { Variant = roomSize is null ? null : $"room-{roomSize}" };
        return ContentBuild.Run(check ? WithChecks(options) : options, Console.Error);
    }

    /// <summary>Lays the calendar out anew on each new day, for as long as a backend's process lives.</summary>
    public static bool FollowCalendar(int backendProcessId, int? roomSize)
    {
        using var backend = Process.GetProcesses().FirstOrDefault(process => process.Id == backendProcessId);
        while (backend?.WaitForExit(TimeSpan.FromMinutes(1)) == false)
        {
            if (ContentOptions.ForThisRepository() is var today && today.Today != Content.Today)
            {
                Content = today;
                BuildContent(roomSize: roomSize);
            }
        }
        return true;
    }

    private static ContentOptions WithChecks(ContentOptions options)
    {
        Templates.RegisterAll(typeof(SceneType).Assembly);
        string[] templates = [.. Templates.All.Select(template => template.Path)];
        return options with { Check = true, Schema = MasterSchema.Tables(), TemplatePaths = templates, MoreChecks = [new MapCheck()] };
    }
}
