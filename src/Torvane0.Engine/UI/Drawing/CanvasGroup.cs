namespace Torvane0.Engine;

/// <summary>Fades a node with everything below it, and can take it all out of the pointer's reach.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>When off, the pointer passes through.</summary>
    public bool BlocksRaycasts { get; set; } = true;

    /// <summary>When off, the controls below still catch the pointer but do not answer.</summary>
    public bool Interactable { get; set; } = true;
}
