namespace Torvane0.UI;

/// <summary>Hangs the ribbon over a dialog's top edge, and closes the gap when the title is hidden.</summary>
public sealed class DialogLook(Node panel, Node? ribbon, Label? title, Node? close) : Component
{
    private const float Overhang = 36;
    private const float Side = 40;
    private const float Foot = 48;
    private const float BareTop = 56;

    private bool? _hasTitle;

    protected override void OnCreate() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        var hasTitle = title is { Node.Active: true };
        if (hasTitle == _hasTitle)
            return;

        _hasTitle = hasTitle;
        var overhang = hasTitle ? Overhang : 0;
        ribbon?.SetActive(hasTitle);
        panel.Filling(new Insets(0, overhang, 0, 0));
        close?.At(Anchor.TopRight, 8, 16 - overhang);
        Node.Padded(new Insets(Side, hasTitle ? 0 : BareTop, Side, Foot));
    }
}
