namespace Torvane0.Outgame;

/// <summary>A screen-wide strip of scenery that repeats without end. At a pace of 1 it passes as fast as the ground.</summary>
public sealed class AttackBackgroundLayer(Sprite sprite, int order, float pace) : Component
{
    /// <summary>A little under the strip's width, so that no seam opens between the copies.</summary>
    private const float Period = (Screen.Width - 1) / AttackBattleField.PixelsPerUnit;

    protected override Node Layout() => new("", Copy(0), pace > 0 ? Copy(Period) : null);

    protected override void OnLateUpdate() => Node.LocalPosition = Node.LocalPosition with { X = -(Math.Max(0, Walked) * pace % Period) };

    private float Walked => Node.Parent!.Position.X + AttackBattleField.PartyOnScreen.X / AttackBattleField.PixelsPerUnit;

    private Node Copy(float x) =>
        new Node("Strip") { LocalPosition = new(x, 0, 0) }.With(new SpriteRenderer { Sprite = sprite, SortingOrder = order });
}
