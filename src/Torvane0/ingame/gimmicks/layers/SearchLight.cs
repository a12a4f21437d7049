namespace Torvane0.Ingame.Gimmick;

/// <summary>A pool of light that circles over the floor.</summary>
public sealed class SearchLight : Component
{
    private const float CenterX = 13;

    /// <summary>Radians a second.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>The circle's radius.</summary>
    public float Length { get; set; } = 3;

    protected override Node Layout()
    {
        var light = GimmickArt.Piece("gimmick_search_light");
        (light.Shading, light.SortingOrder) = (Shading.Additive, GimmickArt.FloorOrder + 1);
        return light.Node;
    }

    protected override void OnUpdate()
    {
        var (sin, cos) = Math.SinCos(Time.Now * Duration);
        Node.Position = new(Length * (float)cos + CenterX, Length * (float)sin, 0);
    }
}
