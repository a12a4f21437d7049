namespace Torvane0.Ingame;

/// <summary>What a cell of a map is made of. One that is no <see cref="Wall"/> has a floor.</summary>
[Flags]
public enum Terrain
{
    Floor = 0,
    Wall = 1 << 0,
    FragileWall = 1 << 1,

    /// <summary>A wall that is not drawn, to go under something that draws itself.</summary>
    Block = 1 << 2,
    Lamp = 1 << 3,
    Prop = 1 << 4,
    Landmark = 1 << 5,
    Hole = 1 << 6,
    Paving = 1 << 7,
    Spider = 1 << 8,
    Ice = 1 << 9,
    Goal = 1 << 10,
    LastSpurt = 1 << 11,
    Death = 1 << 12,
    Race = 1 << 13,
    TPS = 1 << 14,
    FPS = 1 << 15,
    Roof = 1 << 16,

    /// <summary>Looks like the top of a wall, but can be walked under.</summary>
    Ceiling = 1 << 17,
    Wall_1 = 1 << 18,
    Wall_2 = 1 << 19,

    Obstacle = Block | Lamp | Prop | Landmark,

    /// <summary>What nobody can ever walk on.</summary>
    Solid = Wall | Obstacle | Hole,
}
