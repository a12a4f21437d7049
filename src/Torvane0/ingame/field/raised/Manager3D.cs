namespace Torvane0.Mode3D;

/// <summary>Holds what stands up in the 3D views, apart from the map, whose own searches would have to walk through it all.</summary>
public sealed class Manager3D : MWSingletonMonoBehaviour<Manager3D>
{
    /// <summary>A hidden holder that ends with the field: this manager outlives the match.</summary>
    public Node AddStage(GridController field)
    {
        var stage = new Node(field.Name) { Active = false };
        stage.SetParent(Node);
        field.Lifetime.Register(stage.Destroy);
        return stage;
    }

    public static WallBlock AddWall(Node stage, Vector2Int cell, int storey, Sprite side, Sprite top)
    {
        var block = Node.Create(new WallBlock(side, top), stage);
        block.Node.Position = new Vector3(cell.X + 0.5f, cell.Y + 0.5f, -0.5f - storey);
        return block;
    }
}
