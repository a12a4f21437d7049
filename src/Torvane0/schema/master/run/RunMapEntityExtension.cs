namespace Torvane0.Database;

/// <summary>The background of a stage.</summary>
public static class RunMapEntityExtension
{
    public static Color BgColor(this RunMapEntity map) => map.bg_color_code.ToColor();
}
