namespace Torvane0.Outgame.Popup;

/// <summary>The dialog that asks whether to download now.</summary>
public sealed class PopupCheck : PopupCommon
{
    protected override Node Emblem() => Box(160, 128, Glow(Theme.Teal.WithAlpha(0.4f), 220), Icon("Download", 112));
}
