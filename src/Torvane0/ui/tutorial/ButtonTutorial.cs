namespace Torvane0.UI;

/// <summary>Makes the button on its node open a tutorial.</summary>
public sealed class ButtonTutorial(TutorialType state) : Component
{
    protected override void OnCreate() =>
        GetComponent<Button>()!.OnClick.RefreshListenerWithSE(() => state.ShowPopupAsync(isAlwaysShowButton: true).Forget());
}
