namespace Torvane0.Engine;

/// <summary>Gives a node its states from inside a layout.</summary>
public static class AnimatedNodes
{
    /// <summary>Adds the clips to the node's animator, making one if need be. The first clip plays by itself.</summary>
    public static Node Animated(this Node node, params Clip[] clips)
    {
        _ = node.GetComponent<Animator>()?.With(clips) ?? node.AddComponent(new Animator(clips));
        return node;
    }
}
