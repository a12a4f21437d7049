/*
 * Lays a picture over an amber glow in a small box and exposes it, so that a caller can load the
 * skin.
 */
namespace Torvane0.Outgame;

/// <summary>A pick-up skin in its own glow.</summary>
[Prefab(PrefabsType.ThumbGachaAppeal)]
public sealed class ThumbGachaAppeal : Component
{
    public ImageRefresher Picture { get; private set; } = null!;

    protected override Node Layout() =>
        Box(100, 124, Glow(Theme.Amber.WithAlpha(0.5f), 150), Picture = Node.Create<ImageRefresher>().Sized(112).At(Anchor.Center));
}
