using Torvane0.Content;

namespace Torvane0.Tests;

partial class GameTest
{
    private static readonly Lazy<ContentOptions> BuiltContent = new(BuildContent);

    /// <summary>The game's own content, with its calendar laid out round <see cref="StartTime"/>. The first use builds what is stale.</summary>
    protected static ContentOptions ShippedContent => BuiltContent.Value;

    /// <summary>Makes every template, picture, sound and map loadable with no download, until the next restart.</summary>
    protected static void UseShippedAssets()
    {
        App.PackagePath = ShippedContent.PackageFolder;
        Assets.MountServed(ShippedContent.ServedFolder);
        AddressableAssetsExtension.HasInited = true;
    }

    /// <summary>Replaces the master tables with the shipped rows: "standard", or "solo" as the embedded backend serves them.</summary>
    protected static void UseShippedMasters(string variant = "standard")
    {
        foreach (var file in Directory.GetFiles(Path.Combine(ShippedContent.ServedFolder, "master", variant), "game*"))
            Assert.True(Run(MasterDatas.ParseDataAsync(MWParseManager.GetUnzipData(File.ReadAllBytes(file)))));
        Run(MasterDatas.InitAsync());
    }

    private static ContentOptions BuildContent()
    {
        var repository = ContentOptions.ForThisRepository();
        var options = repository with { OutputFolder = repository.OutputFolder + "-for-tests", Today = DateOnly.FromDateTime(StartTime) };
        Assert.Empty(ContentBuild.Run(options));
        return options;
    }
}
