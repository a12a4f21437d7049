/*
 * Plays the shared flourish for 1.4 seconds around the bingo logo.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Announces new lines.</summary>
public sealed class PopupBingo_BingoAnimEffect : BingoEffectPopup
{
    protected override Node Layout() => Flourish(Picture("Outgame/Daily/BingoLogo", 560, 152), "ビンゴ！", 1.4f);
}
