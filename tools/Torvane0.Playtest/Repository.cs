using Torvane0.Content;

namespace Torvane0.Playtest;

/// <summary>The checkout that this tool was built in, and its content build.</summary>
internal static class Repository
{
    private static readonly ContentOptions Content = ContentOptions.ForThisRepository();

    public static string Journeys => Path.Combine(Content.Root, "tests", "journeys");

    /// <summary>Where a failed script leaves its picture.</summary>
    public static string Failures => Path.Combine(Content.Root, "artifacts", "failures");

    public static bool BuildContent(bool check = false, int? roomSize = null)
    {
        var options = Content with { Variant = roomSize is null ? null : $"room-{roomSize}" };
        return ContentBuild.Run(check ? WithChecks(options) : options, Console.Error);
    }

    private static ContentOptions WithChecks(ContentOptions options)
    {
        Templates.RegisterAll(typeof(SceneType).Assembly);
        return options with { Check = true, Schema = MasterSchema.Tables(), TemplatePaths = [.. Templates.All.Select(template => template.Path)] };
    }
}
