/*
 * Builds the celebration shared by the bingo effect popups: an emblem and words over a glow, with
 * stars flying outward. A single clip registered under ShowStateName drives it all.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A flourish whose "Show" state is the whole of it. Its opener awaits that and destroys it.</summary>
public abstract class BingoEffectPopup : BasePopup, IPopupBingo
{
    private const int StarCount = 14;

    protected static Node Flourish(Node emblem, string text, float seconds)
    {
        var words = GoldText(text).At(Anchor.Center, 0, -176);
        // The fade-out takes the last 0.15 seconds, from 1.25 in a 1.4 second flourish. Keep
        // seconds above 0.6, or the keys for the words fall out of order.
        var show = new Clip(ShowStateName, seconds)
            .Alpha("", (0f, 0f), (0.12f, 1f), (seconds - 0.15f, 1f), (seconds, 0f))
            .Scale(emblem, (0f, 0.1f), (0.45f, 1f, Ease.OutBack), (seconds, 1.08f))
            .Angle(emblem, (0f, -20f), (0.45f, 4f, Ease.OutBack))
            .Scale(words, (0.3f, 0f), (0.6f, 1f, Ease.OutBack));
        var stage = Box(0, 0, Glow(Theme.Amber.WithAlpha(0.6f), 760), Rays(900));
        for (var i = 0; i < StarCount; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / StarCount);
            var star = Icon("Star", 32 + i % 3 * 16).At(Anchor.Center);
            stage.Add(star);
            // Even stars stop 300 from the centre and odd ones 440, which makes two rings.
            show.Position(star, (0.1f, Vector2.Zero), (seconds, new Vector2(cos, sin) * (300 + i % 2 * 140), Ease.OutCubic))
                .Angle(star, 0, 240);
        }

        var frame = PopupFrame(stage.Holding(emblem.At(Anchor.Center), words).At(Anchor.Center));
        frame.GetComponent<Animator>()!.With(show);
        return frame;
    }
}
