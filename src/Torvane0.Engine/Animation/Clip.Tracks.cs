namespace Torvane0.Engine;

partial class Clip
{
    public Clip Scale(ClipTarget target, params ReadOnlySpan<Keyframe<float>> keys) =>
        Float<Node>(target, static (node, scale) => node.LocalScale = new(scale, scale, node.LocalScale.Z), keys);

    public Clip ScaleX(ClipTarget target, params ReadOnlySpan<Keyframe<float>> keys) =>
        Float<Node>(target, static (node, x) => node.LocalScale = node.LocalScale with { X = x }, keys);

    public Clip ScaleY(ClipTarget target, params ReadOnlySpan<Keyframe<float>> keys) =>
        Float<Node>(target, static (node, y) => node.LocalScale = node.LocalScale with { Y = y }, keys);

    /// <summary>Degrees anticlockwise.</summary>
    public Clip Angle(ClipTarget target, params ReadOnlySpan<Keyframe<float>> keys) =>
        Float<Node>(target, static (node, angle) => node.LocalAngle = angle, keys);

    /// <summary>The anchored position, which for a node in the world is its local one.</summary>
    public Clip Position(ClipTarget target, params ReadOnlySpan<Keyframe<Vector2>> keys) =>
        Vector<Node>(target, static (node, position) => node.AnchoredPosition = position, keys);

    /// <summary>A distance to the right of where the node stood before any clip moved it.</summary>
    public Clip MoveX(ClipTarget target, params ReadOnlySpan<Keyframe<float>> keys) =>
        AddTrack(target, RestPosition.Of, static (rest, x) => rest.ShiftX(x), float.Lerp, keys);

    /// <summary>A distance above where the node stood before any clip moved it.</summary>
    public Clip MoveY(ClipTarget target, params ReadOnlySpan<Keyframe<float>> keys) =>
        AddTrack(target, RestPosition.Of, static (rest, y) => rest.ShiftY(y), float.Lerp, keys);

    /// <summary>Fades a world sprite, or a UI node with all that it holds.</summary>
    public Clip Alpha(ClipTarget target, params ReadOnlySpan<Keyframe<float>> keys) =>
        AddTrack(target, Appearance.FaderOf, Appearance.SetAlpha, float.Lerp, keys);

    public Clip Tint(ClipTarget target, params ReadOnlySpan<Keyframe<Color>> keys) =>
        Animate<ITinted, Color>(target, static (tinted, color) => tinted.Color = color, Color.Lerp, keys);

    public Clip Active(ClipTarget target, params ReadOnlySpan<Keyframe<bool>> keys) =>
        Animate<Node, bool>(target, static (node, active) => node.Active = active, Hold, keys);

    /// <summary>Shows the sprites in turn, each for an equal share of the clip.</summary>
    public Clip Frames(ClipTarget target, params IReadOnlyList<Sprite> sprites) => Animate<ISpriteHolder, Sprite>(
        target,
        static (holder, sprite) => holder.Sprite = sprite,
        Hold,
        [.. sprites.Select((sprite, i) => new Keyframe<Sprite>(Length * i / sprites.Count, sprite))]);

    /// <summary>Any number, through a lambda: <c>.Float(fill => _gauge.Fill = fill, 0, 1)</c>.</summary>
    public Clip Float(Action<float> set, params ReadOnlySpan<Keyframe<float>> keys) => Float<Node>("", (_, value) => set(value), keys);

    /// <summary>Any number of the target's T: <c>.Float&lt;Image&gt;("Bar", (image, fill) => image.Fill = fill, 0, 1)</c>.</summary>
    public Clip Float<T>(ClipTarget target, Action<T, float> set, params ReadOnlySpan<Keyframe<float>> keys) where T : class =>
        Animate(target, set, float.Lerp, keys);

    public Clip Vector<T>(ClipTarget target, Action<T, Vector2> set, params ReadOnlySpan<Keyframe<Vector2>> keys) where T : class =>
        Animate(target, set, Vector2.Lerp, keys);

    private static T Hold<T>(T from, T to, float share) => from;
}
