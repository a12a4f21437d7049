using Torvane0.Content;

namespace Torvane0.Tests;

partial class GameTest
{
    private static readonly Lazy<ContentOptions> BuiltContent = new(BuildContent);

    /// <summary>Shared, so that each pack is read once in a run.</summary>
    private static readonly Lazy<PackFolder> ServedAssets =
        new(() => new PackFolder(Path.Combine(ShippedContent.ServedFolder, Addressables.FolderName)));

    /// <summary>The game's content, with its calendar round <see cref="StartTime"/>. The first use builds what is stale.</summary>
    protected static ContentOptions ShippedContent => BuiltContent.Value;

    /// <summary>Replaces the master tables with the shipped rows: "standard", or "solo" as the embedded backend serves them.</summary>
    protected static void UseShippedMasters(string variant = "standard")
    {
        foreach (var file in Directory.GetFiles(Path.Combine(ShippedContent.ServedFolder, "master", variant), "game*"))
            Assert.True(Run(MasterDatas.ParseDataAsync(MWParseManager.GetUnzipData(File.ReadAllBytes(file)))));
        Run(MasterDatas.InitAsync());
    }

    private static void MountShippedAssets()
    {
        App.PackagePath = ShippedContent.PackageFolder;
        Assets.Mount(ServedAssets.Value);
        (AssetBundleResources.UseAssetBundle, AddressableAssetsExtension.HasInited) = (false, true);
    }

    /// <summary>Mistakes are the content check's to report; here one fails only the tests that need what it spoils.</summary>
    private static ContentOptions BuildContent()
    {
        var repository = ContentOptions.ForThisRepository();
        var options = repository with { OutputFolder = repository.OutputFolder + "-for-tests", Today = DateOnly.FromDateTime(StartTime) };
        ContentBuild.Run(options);
        return options;
    }
}
