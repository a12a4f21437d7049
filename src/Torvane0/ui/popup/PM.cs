namespace Torvane0.Outgame.Popup;

/// <summary>The short way to the <see cref="PopupCanvas"/>.</summary>
public static class PM
{
    public static PopupCanvas I => PopupCanvas.I;
}
