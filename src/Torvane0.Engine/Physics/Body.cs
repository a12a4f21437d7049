namespace Torvane0.Engine;

/// <summary>Makes the colliders on and under its node one moving thing, whose overlaps are reported.</summary>
public class Body : Component;
