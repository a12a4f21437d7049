namespace Torvane0.Extension.SliderExtension;

/// <summary>Colours that follow a gauge's value.</summary>
public static class SliderExtensions
{
    public static Color GetFillImageColor(this Slider slider) => (slider.Value < slider.MaxValue ? "#6313EA" : "#CF08FA").ToColor();
}
