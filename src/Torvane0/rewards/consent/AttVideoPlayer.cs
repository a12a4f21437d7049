/*
 * Draws three rows of a settings path and highlights them in turn in a loop. The clip finds its
 * targets by the names that Step gives the rows, so a renamed row needs the same change in Walk.
 */
namespace Torvane0.ATT.Runtime;

/// <summary>A looping picture of the way through the device's settings.</summary>
public sealed class AttVideoPlayer : Component
{
    /// <summary>
    /// Privacy is lit from 0 to 1, Tracking from 1 to 2, and Allow from 2 on. The switch needs a
    /// full 1, so it turns on at 2.5 and stays on until the loop restarts at 4.
    /// </summary>
    private static readonly Clip Walk = new Clip("Walk", 4)
        .Active("Privacy/Highlight", (0f, true), (1f, false))
        .Active("Tracking/Highlight", (0f, false), (1f, true), (2f, false))
        .Active("Allow/Highlight", (0f, false), (2f, true))
        .Float<Toggle>("Allow/Switch", (toggle, on) => toggle.IsOn = on >= 1, (0f, 0f), (2.5f, 1f))
        .Looping();

    private readonly Animator _player = new(Walk);

    public void PlayOnUi() => _player.Play(Walk.Name, 0);

    public void StopOnUi() => _player.Stop();

    protected override Node Layout()
    {
        var allow = OnOffSwitch();
        // Only the clip moves the switch; the player cannot.
        allow.Interactable = false;
        return Well(
            Step("Privacy", "プライバシー", Icon("Right", 32)),
            Step("Tracking", "トラッキング", Icon("Right", 32)),
            Step("Allow", ServerSettings.Current.ProductTitle, allow)).With(_player);
    }

    private static Node Step(string name, string text, Node control) => ListRow(Highlight(), Line(text), Spring(), control).Named(name);
}
