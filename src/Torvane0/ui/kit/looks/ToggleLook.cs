namespace Torvane0.UI;

/// <summary>Eases a toggle's picture between off and on. It first appears at rest.</summary>
public sealed class ToggleLook(Toggle toggle, Action<float> draw) : Component
{
    private float? _on;

    protected override void OnEnable()
    {
        _on = null;
        draw(toggle.IsOn ? 1 : 0);
    }

    protected override void OnLateUpdate()
    {
        var wanted = toggle.IsOn ? 1f : 0;
        if (_on == wanted)
            return;

        _on = Motion.Approach(_on ?? wanted, wanted);
        draw(_on.Value);
    }
}
