namespace Torvane0.Content;

/// <summary>Writes the four game files and the version file of each master variant.</summary>
internal sealed class MasterPublisher(ContentOptions options)
{
    private const string Suffix = ".json.encrypted.zip";
    private const string Integer = "INTEGER NOT NULL";
    private const string Text = "TEXT NOT NULL";
    private static readonly string[] GameFiles = ["game2_2", "game2_3", "game2_4", "game2_5"];

    private readonly string _folder = Path.Combine(options.ServedFolder, "master");
    private readonly VersionLedger _ledger = new(options.OutputFolder);

    public void Publish(MasterSource source, string resourceVersion)
    {
        // Clients may have met higher versions where this ledger does not know of them: another variant, checkout or copy of the data folder.
        foreach (var variant in Variants())
            Publish(variant, source.Expand(variant, options.Today, resourceVersion), raise: variant.Name == options.Variant);
        _ledger.Save();
    }

    /// <summary>Tables that change for the same reasons share a file, so that a client fetches little.</summary>
    private static int GameFileOf(MasterTable table) => table.Name switch
    {
        "word" => 0,
        "parameter" or "unlock" or "released_resource" => 3,
        _ => table.Columns.Any(column => column.Type == ColumnType.Date) ? 2 : 1,
    };

    private static ArchiveTable VersionTable(IEnumerable<int> versions) => new(
        "version_info",
        [
            "id", "area_version", "game_2_version", "game_3_version", "game_4_version",
            "min_version_ios", "min_version_android", "force_update_link_ios", "force_update_link_android", "every_time_update",
        ],
        ["INTEGER PRIMARY KEY NOT NULL", Integer, Integer, Integer, Integer, Text, Text, Text, Text, Integer],
        [["1", .. versions.Select(version => version.ToString()), App.Version, App.Version, "", "", "0"]]);

    /// <summary>Room variants of earlier builds are kept fresh, since a backend may still be serving one.</summary>
    private IEnumerable<MasterVariant> Variants()
    {
        var names = Directory.CreateDirectory(_folder).GetDirectories().Select(folder => folder.Name).Append(options.Variant);
        return [MasterVariant.Standard, MasterVariant.Solo, .. names.Select(MasterVariant.ParseRooms).OfType<MasterVariant>().Distinct()];
    }

    private void Publish(MasterVariant variant, IReadOnlyList<MasterTable> tables, bool raise)
    {
        var output = new OutputFolder(Path.Combine(_folder, variant.Name));
        var versions = new List<int>();
        foreach (var (index, file) in GameFiles.Index())
        {
            var json = MasterArchive.ToJson(tables.Where(table => GameFileOf(table) == index).Select(ArchiveTable.Of));
            output.Write(file + Suffix, MasterArchive.Pack(json));
            versions.Add(_ledger.VersionOf($"{variant.Name}/{file}", Hash.Of(json), raise));
        }

        // Last, so that no client records a new version against an old file.
        output.Write("version" + Suffix, MasterArchive.Pack(MasterArchive.ToJson([VersionTable(versions)])));
    }
}
