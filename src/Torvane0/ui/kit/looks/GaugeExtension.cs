namespace Torvane0.UI;

/// <summary>Fills the gauges of the kit.</summary>
public static class GaugeExtension
{
    /// <summary>Sets a gauge that changes colour once it is full.</summary>
    public static void ShowFilling(this Slider gauge, float value, float max)
    {
        (gauge.MaxValue, gauge.Value) = (max, value);
        gauge.GetComponent<GaugeLook>()!.Fill.Color = gauge.GetFillImageColor();
    }
}
