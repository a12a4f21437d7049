namespace Torvane0.UI;

/// <summary>A flat piece that answers the pointer: it swells a little under it and dips when pressed.</summary>
public sealed class PressLook(Control control) : Component
{
    private const float PressedScale = 0.96f;
    private const float HoveredScale = 1.015f;

    private float _scale = 1;

    protected override void OnLateUpdate()
    {
        var wanted = control.IsPressed ? PressedScale : control is { IsHovered: true, Interactable: true } ? HoveredScale : 1;
        if (wanted == _scale)
            return;

        _scale = Motion.Approach(_scale, wanted, 0.5f);
        Node.LocalScale = new Vector3(_scale, _scale, 1);
    }
}
