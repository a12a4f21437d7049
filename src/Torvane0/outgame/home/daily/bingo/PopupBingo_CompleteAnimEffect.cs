/*
 * Plays the shared flourish for 2 seconds around a trophy.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Announces the full card.</summary>
public sealed class PopupBingo_CompleteAnimEffect : BingoEffectPopup
{
    protected override Node Layout() => Flourish(Icon("Outgame/Daily/Trophy", 280), "コンプリート！", 2);
}
