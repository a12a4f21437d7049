namespace Torvane0.Ingame.Result;

/// <summary>Fits a slider to a level.</summary>
public static class SliderExtension
{
    /// <summary>The top level has no span, and shows full.</summary>
    public static void Refresh(this Slider slider, int newLvExp, int curLvExp) =>
        (slider.MaxValue, slider.MinValue) = (newLvExp, newLvExp == curLvExp ? curLvExp - 1 : curLvExp);
}
