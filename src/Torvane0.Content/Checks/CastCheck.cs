/*
 * Builds the asset paths that each cast row implies from its numbers, and reports at the row's
 * prefab_id when one is not supplied.
 */
namespace Torvane0.Content;

/// <summary>Every skin, monster and pet level has the sheet and the thumbnail that its row names.</summary>
internal sealed class CastCheck : ContentCheck
{
    private const int PetLevels = 3;
    private static readonly string[] Sizes = ["s", "m", "l", "ll", "ex"];

    public override void Run(CheckContext context)
    {
        foreach (var row in context.Master.Rows("skin_costume"))
            Check(context, row, "chara_sd", $"chara_{Look(row)}");
        foreach (var row in context.Master.Rows("blue_costume"))
            Check(context, row, "enemy", $"enemy_{Look(row)}");
        foreach (var row in context.Master.Rows("pet"))
        {
            // Levels count from 0, so each pet needs names with 00, 01 and 02.
            for (var level = 0; level < PetLevels; level++)
                Check(context, row, "pet_sd", $"pet_{row.Number("prefab_id"):000}_{row.Number("costume_id"):00}_{level:00}_{Size(row)}");
        }
    }

    /// <summary>
    /// Prefab 3, costume 1, colour 2 and size 1 give "03_01_02_m".
    /// </summary>
    private static string Look(MasterRow row) =>
        $"{row.Number("prefab_id"):00}_{row.Number("costume_id"):00}_{row.Number("costume_color_id"):00}_{Size(row)}";

    /// <summary>
    /// A size outside 0 to 4 puts the cell's own text into the name, so the error shows it.
    /// </summary>
    private static string Size(MasterRow row) => Sizes.ElementAtOrDefault((int)row.Number("skin_size")) ?? row["skin_size"];

    private static void Check(CheckContext context, MasterRow row, string family, string name)
    {
        // The sheet comes first, so when both are missing only the sheet is named.
        string[] paths = [$"Textures/{family}_sprite/{name}", $"Textures/{family}_thumb/{name}_thumb"];
        if (paths.FirstOrDefault(path => !context.Supplies(path)) is { } missing)
            row.At("prefab_id").Error($"nobody supplies {missing}");
    }
}
