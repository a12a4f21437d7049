/*
 * Draws the cone as a child of the character set in Chara, and follows its direction, size and
 * state on each late update. PlayerChara.UpdateFieldOfView creates and destroys it.
 */
namespace Torvane0.Ingame;

/// <summary>The cone that shows where an iron ball is looking: green on its round, red in a chase.</summary>
[Prefab(PrefabsType.FieldOfView, BuiltIn = true)]
public sealed class FieldOfView : Component
{
    private const float Size = 2.4f;

    private SpriteRenderer _spriteRenderer = null!;

    public PlayerChara? Chara
    {
        get;
        set
        {
            field = value;
            // As a child of the character's node, the cone moves with it and inherits its scale.
            Node.SetParentDefault(value?.Node);
        }
    }

    protected override Node Layout() =>
        new Node().With(_spriteRenderer = new SpriteRenderer { Sprite = Art.Sprite("Ingame/Chara/Cone"), Shading = Shading.Additive });

    protected override void OnLateUpdate()
    {
        if (Chara is not { } chara)
            return;

        // The picture points left.
        Node.LocalAngle = chara.CurGrid.Direction switch { Direction.Up => -90, Direction.Down => 90, Direction.Right => -180, _ => 0 };
        Node.LocalPosition = new Vector3(0.5f, 0.5f, 0) / chara.Node.LocalScale.X;
        // Dividing by the owner's scale cancels the inherited one: at scale 2 the local 1.2 still
        // shows as 2.4.
        Node.LocalScale = new Vector3(Size / chara.Node.LocalScale.X);
        _spriteRenderer.Color = chara.IsIronBallNow ? Color.Green : Color.Red;
        // One below the character, so the cone is drawn behind it.
        _spriteRenderer.SortingOrder = chara.SortingOrderByCurrentGrid - 1;
    }
}
