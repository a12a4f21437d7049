namespace Torvane0.Engine;

/// <summary>The common tweens of a node. Each starts from the value it finds and dies with the node.</summary>
public static class NodeTweens
{
    /// <summary>To a world position.</summary>
    public static Tween TweenPosition(this Node node, Vector3 to, float seconds) =>
        Tween.To(() => node.Position, to, seconds, value => node.Position = value, Vector3.Lerp).BoundTo(node);

    /// <summary>To an anchored position, which for a node in the world is its local one.</summary>
    public static Tween TweenMove(this Node node, Vector2 to, float seconds) =>
        Tween.To(() => node.AnchoredPosition, to, seconds, value => node.AnchoredPosition = value, Vector2.Lerp).BoundTo(node);

    /// <summary>To a world position, in an arc of the given height.</summary>
    public static Tween TweenJump(this Node node, Vector3 to, float height, float seconds)
    {
        return Tween.To(() => node.Position, to, seconds, value => node.Position = value, Arc).WithEase(Ease.Linear).BoundTo(node);

        Vector3 Arc(Vector3 start, Vector3 end, float t) => Vector3.Lerp(start, end, t) + Vector3.UnitY * (4 * height * t * (1 - t));
    }

    public static Tween TweenScale(this Node node, float to, float seconds) => node.TweenScale(new Vector3(to), seconds);

    public static Tween TweenScale(this Node node, Vector3 to, float seconds) =>
        Tween.To(() => node.LocalScale, to, seconds, value => node.LocalScale = value, Vector3.Lerp).BoundTo(node);

    public static Tween TweenAngle(this Node node, float to, float seconds) =>
        Tween.To(() => node.LocalAngle, to, seconds, value => node.LocalAngle = value, float.Lerp).BoundTo(node);

    /// <summary>Fades a world sprite, or a UI node with all that it holds.</summary>
    public static Tween TweenAlpha(this Node node, float to, float seconds)
    {
        var fader = Appearance.FaderOf(node);
        return Tween.To(() => Appearance.GetAlpha(fader), to, seconds, value => Appearance.SetAlpha(fader, value), float.Lerp)
            .BoundTo(node);
    }

    public static Tween TweenColor<T>(this T tinted, Color to, float seconds) where T : Component, ITinted =>
        Tween.To(() => tinted.Color, to, seconds, value => tinted.Color = value, Color.Lerp).BoundTo(tinted);
}
