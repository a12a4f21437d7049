/*
 * Ties the mode button and the sliders of the debug window to the live camera parameters. A Knob
 * reads one field of TPSCameraParameters and writes it by returning a copy with that field
 * changed. InitAsync calls BindDebugTools last, once a slider is in the scene, and every slider
 * change then goes through Parameters and the change event to ApplyParameters.
 */
namespace Torvane0.Ingame;

// Tuning by hand, in builds that have the debug window.
partial class CameraManager
{
    /// <summary>
    /// The order counts, because knobs are paired with sliders by position and the pairing stops at
    /// the shorter list. The two knobs with the same title belong to different views, so they are
    /// not shown together.
    /// </summary>
    private static readonly Knob[] Knobs =
    [
        new("カメラチルト", 90, p => p.Tilt, (p, value) => p with { Tilt = value }),
        new("カメラ引き", 180, p => p.VerticalFovForTPS, (p, value) => p with { VerticalFovForTPS = value }),
        new("キャラ回転", 180, p => p.ObjectRotationY, (p, value) => p with { ObjectRotationY = value }),
        new("キャラスケール上", 3, p => p.ObjectScaleY_Up, (p, value) => p with { ObjectScaleY_Up = value }),
        new("キャラスケール左右", 3, p => p.ObjectScaleY_Left_Right, (p, value) => p with { ObjectScaleY_Left_Right = value }),
        new("キャラスケール下", 3, p => p.ObjectScaleY_Down, (p, value) => p with { ObjectScaleY_Down = value }),
        new("透明化距離", 15, p => p.TransparentDistance, (p, value) => p with { TransparentDistance = value }),
        new("カメラ引き", 180, p => p.VerticalFovFor2D, (p, value) => p with { VerticalFovFor2D = value }, IsFor3D: false),
    ];

    private static void BindDebugTools()
    {
        // With no window or no button this step is skipped, and the sliders below are still bound.
        if (Scene.Find<FloatingWindow>()?.GetComponentInChildren<ButtonWithText>(includeInactive: true) is { } modeButton)
        {
            modeButton.Text.Text = $"{Mode3DService.Instance.Mode}";
            modeButton.Button.OnClick.RefreshListenerWithSE(() =>
            {
                Parameters = Parameters with { AlwaysModeType = Mode3DService.Instance.Mode.GetNext() };
                modeButton.Text.Text = $"{Parameters.AlwaysModeType}";
            });
        }

        foreach (var (slider, knob) in Scene.FindAll<SliderWithText>().Zip(Knobs))
        {
            (slider.Title, slider.MaxValue, slider.Value) = (knob.Title, knob.Max, knob.Read(Parameters));
            slider.ValidateCanShow = () => Mode3DService.Instance.IsNow == knob.IsFor3D;
            // Set after the slider's first value, so filling that in does not come back through
            // this handler.
            slider.OnValueChanged = value =>
            {
                // Store first, then tell: the event carries no values, and ApplyParameters reads
                // Parameters again.
                Parameters = knob.Write(Parameters, value);
                GlobalEventDispatcher.Invoke(DispatchEventType.OnChangeMapCameraParameters);
            };
        }
    }

    private sealed record Knob(
        string Title,
        float Max,
        Func<TPSCameraParameters, float> Read,
        Func<TPSCameraParameters, float, TPSCameraParameters> Write,
        bool IsFor3D = true);
}
