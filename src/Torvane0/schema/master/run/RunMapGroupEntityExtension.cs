namespace Torvane0.Database;

/// <summary>The background of a stage group.</summary>
public static class RunMapGroupEntityExtension
{
    public static Color BgColor(this RunMapGroupEntity group) => group.bg_color_code.ToColor();
}
