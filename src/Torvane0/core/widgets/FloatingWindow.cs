namespace Torvane0.Core;

/// <summary>A panel that a button moves between an open and a closed holder. Add it to a layout that has those four.</summary>
public class FloatingWindow(Node parentClose, Node parentOpen, Node content, Button button) : Component
{
    private readonly Node _parentClose = parentClose;
    private readonly Node _parentOpen = parentOpen;
    private readonly Node _content = content;
    private readonly Button _button = button;

    protected override void OnCreate() => _button.OnClick.AddListener(Toggle);

    private void Toggle()
    {
        _content.SetParent(_parentClose.Children.Count == 0 ? _parentClose : _parentOpen);
        _content.AnchoredPosition = Vector2.Zero;
    }
}
