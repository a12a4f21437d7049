namespace Torvane0.Engine;

/// <summary>The common tweens of a node. Each starts from the value it finds and dies with the node.</summary>
public static class NodeTweens
{
    public static Tween TweenScale(this Node node, float to, float seconds) => node.TweenScale(new Vector3(to), seconds);

    public static Tween TweenScale(this Node node, Vector3 to, float seconds) =>
        Tween.To(() => node.LocalScale, to, seconds, value => node.LocalScale = value, Vector3.Lerp).BoundTo(node);

    public static Tween TweenAngle(this Node node, float to, float seconds) =>
        Tween.To(() => node.LocalAngle, to, seconds, value => node.LocalAngle = value, float.Lerp).BoundTo(node);
}
