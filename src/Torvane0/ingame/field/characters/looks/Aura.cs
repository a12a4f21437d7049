namespace Torvane0.Ingame;

/// <summary>A glow or a shower of particles that a character carries, and whose drawing order follows the character's.</summary>
public sealed class Aura : Component
{
    private List<Renderer> Renderers => field ??= GetComponentsInChildren<Renderer>(includeInactive: true);

    public int SortingOrder
    {
        get => Renderers[0].SortingOrder;
        set
        {
            foreach (var renderer in Renderers)
                renderer.SortingOrder = value;
        }
    }
}
