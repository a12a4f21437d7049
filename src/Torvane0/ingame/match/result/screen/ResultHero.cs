/*
 * Draws the player's figure on the result screen. Layout builds the light and an empty picture,
 * then Show sets the light, starts the jump on a win and loads the skin's sprites, of which one
 * frame is displayed.
 */
namespace Torvane0.Ingame.Result;

/// <summary>The player's figure on the result screen: jumping for joy in the light, or lying where it fell.</summary>
public sealed class ResultHero : Component
{
    private const int StandingFrame = 0;
    private const int FallenFrame = 12;

    /// <summary>
    /// Two hops, 26 high and then 10, followed by a rest. The scale ends at the 0.92 it began with
    /// and the height at 0, so the loop has no visible jump.
    /// </summary>
    private static readonly Clip Cheer = new Clip("Cheer", 1.3f)
        .MoveY("", (0f, 0f), (0.25f, 26f, Ease.OutQuad), (0.5f, 0f, Ease.InQuad), (0.65f, 10f, Ease.OutQuad), (0.8f, 0f, Ease.InQuad))
        .ScaleY("", (0f, 0.92f), (0.2f, 1.04f), (0.5f, 0.95f), (0.8f, 1f), (1.15f, 1f), (1.3f, 0.92f))
        .Looping();

    private Node _light = null!;
    private Image _figure = null!;

    public void Show(CopiedBattleResultEntity result)
    {
        _light.Active = result.IsWin;
        if (result.IsWin)
            _figure.With(new Animator(Cheer));
        // The skin recorded in the result comes first; without a valid id, the player's currently
        // selected skin is used.
        var skin = result.WornSkin is { id: > 0 } worn ? worn : SkinService.GetSkin(PlayerDatas.PlayerEntity.SkinId);
        DressAsync(skin, result.IsWin ? StandingFrame : FallenFrame).Forget();
    }

    protected override Node Layout() => Box(640, 200, Box(
        240, 240,
        _light = Box(0, 0, Glow(Theme.Amber.WithAlpha(0.5f), 420), Rays(460), Sparkles(360)).At(Anchor.Center),
        Picture("Backgrounds/Layers/Stage", 280, 84).At(Anchor.Bottom, 0, -16),
        _figure = Picture(null, 198, 220).Named("Figure").At(Anchor.Bottom, 0, 14)).At(Anchor.Center));

    /// <summary>
    /// The figure has no sprite until loading ends. A missing array, or one too short for the
    /// frame, leaves it empty instead of throwing.
    /// </summary>
    private async Task DressAsync(SkinEntity skin, int frame) =>
        _figure.Sprite = (await skin.GetSpriteArray(Node))?.ElementAtOrDefault(frame);
}
