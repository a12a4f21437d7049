namespace Torvane0.UI;

/// <summary>Makes the button on its node lead to a screen: <c>.With(new OutgameTransitionButton(type))</c>.</summary>
public sealed class OutgameTransitionButton(OutgameScreenType type) : Component
{
    protected override void OnCreate() => GetComponent<Button>()!.OnClick.RefreshListenerWithSE(() => type.Transition());
}
