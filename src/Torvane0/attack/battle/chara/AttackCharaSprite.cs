using Torvane0.CharaSprite;

namespace Torvane0.Outgame;

/// <summary>A monster or a human of the battle, seen from the side.</summary>
public sealed class AttackCharaSprite(bool isHuman) : BaseCharaSprite
{
    public void SetOrder(int order) => Array.ForEach(_sprites, pose => pose?.SortingOrder = order);

    protected override Node Layout()
    {
        // Humans face left, and that walk comes with a fourth frame.
        _sprites = isHuman ? [Pose(), Pose(), Pose(), Pose()] : [Pose(), Pose(), Pose()];
        return new Node("", [.. _sprites.Select(pose => pose!.Node)]);
    }

    private static SpriteRenderer Pose() => new Node("Pose").AddComponent<SpriteRenderer>();
}
