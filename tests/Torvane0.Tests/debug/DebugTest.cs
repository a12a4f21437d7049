namespace Torvane0.Tests;

/// <summary>A game test in the development flavour, which works a debug menu by its rows' titles.</summary>
public abstract class DebugTest : UiGameTest
{
    protected DebugTest() => ApplicationExtension.Flavour = Flavour.Development;

    protected static T OpenMenu<T>() where T : BaseDebugController, new()
    {
        var controller = Node.Create<T>();
        controller.ShowDebugMenu();
        return controller;
    }

    /// <summary>Presses rows in turn, scrolled out of sight or not.</summary>
    protected static void Choose(params string[] titles)
    {
        foreach (var title in titles)
            Press(RowOf(title).GetComponentInParent<Button>()!);
    }

    protected static void StepValue(string title, bool isPlus) =>
        Press(RowOf(title).Parent!.GetComponentsInChildren<Button>()[isPlus ? 1 : 0]);

    protected static void Enter(string title, string text)
    {
        var field = RowOf(title).Parent!.GetComponentInChildren<InputField>()!;
        field.Focus();
        field.Text = text;
        Input.Focus = null;
        Settle();
    }

    private static Node RowOf(string title) => Scene.FindAll<Label>().Last(label => label.PlainText == title);

    private static void Press(Button button)
    {
        button.OnClick.Invoke();
        Settle();
    }
}
