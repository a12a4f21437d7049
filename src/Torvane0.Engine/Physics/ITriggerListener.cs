namespace Torvane0.Engine;

/// <summary>A component that hears of the overlaps of the colliders on its node, or of those of the body on its node.</summary>
public interface ITriggerListener
{
    void OnTriggerEnter(Collider other) { }

    /// <summary>At each later step of the overlap.</summary>
    void OnTriggerStay(Collider other) { }

    /// <summary>Also when the other has been switched off or destroyed.</summary>
    void OnTriggerExit(Collider other) { }
}
