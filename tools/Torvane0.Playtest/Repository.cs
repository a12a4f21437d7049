using System.Diagnostics;
using Torvane0.Content;

namespace Torvane0.Playtest;

/// <summary>The checkout that this tool was built in, and its content build.</summary>
internal static class Repository
{
    private static readonly TimeSpan CalendarInterval = TimeSpan.FromMinutes(10);

    private static ContentOptions Content => field ??= ContentOfToday();

    /// <summary>The day that the content is built for and that scripts play: the real one, or the one in TORVANE_TODAY.</summary>
    public static DateOnly Today => Content.Today;

    public static string Tests => Path.Combine(Content.Root, "tests");

    public static string Journeys => Path.Combine(Tests, "journeys");

    /// <summary>The game as ./play starts it.</summary>
    public static string Game => Path.Combine(Content.Root, "artifacts", "bin", "Torvane0.Desktop", "release", "Torvane0.Desktop.dll");

    /// <summary>Where a failed script leaves its picture.</summary>
    public static string Failures => Path.Combine(Content.Root, "artifacts", "failures");

    public static bool BuildContent(bool check = false, string? variant = null)
    {
        var options = Content with { Variant = variant };
        return ContentBuild.Run(check ? WithChecks(options) : options, Console.Error);
    }

    /// <summary>Renews the calendar each week, for as long as a backend's process lives.</summary>
    public static bool FollowCalendar(int backendProcessId)
    {
        using var backend = Process.GetProcesses().FirstOrDefault(process => process.Id == backendProcessId);
        var built = Today;
        while (backend?.WaitForExit(CalendarInterval) == false)
        {
            var options = ContentOfToday();
            if (options.Today == built)
                continue;

            try
            {
                ContentBuild.Run(options, Console.Error);
                built = options.Today;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Console.Error.WriteLine($"The calendar could not be renewed: {error.Message}");
            }
        }
        return true;
    }

    private static ContentOptions ContentOfToday()
    {
        var options = ContentOptions.ForThisRepository();
        if (Environment.GetEnvironmentVariable("TORVANE_TODAY") is not { Length: > 0 } day)
            return options with { KeepCalendar = true };
        return DateOnly.TryParseExact(day, "yyyy-MM-dd", out var today)
            ? options with { Today = today }
            : throw new ScriptException($"TORVANE_TODAY must be a day such as 2030-06-12, not \"{day}\".");
    }

    private static ContentOptions WithChecks(ContentOptions options)
    {
        Templates.RegisterAll(typeof(SceneType).Assembly);
        string[] templates = [.. Templates.All.Select(template => template.Path)];
        ContentCheck[] checks = [new MapCheck(), new CourseCheck()];
        return options with { Check = true, Schema = MasterSchema.Tables(), TemplatePaths = templates, MoreChecks = checks };
    }
}
