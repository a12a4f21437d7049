/*
 * Creates a statue for each painted cell through SpawningLayer, and sets StatueHp as its progress
 * maximum before listing it in the field.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Stands stone statues of one strength.</summary>
public sealed class TilemapRendaStatue : SpawningLayer<RendaStatue>
{
    public int StatueHp { get; set; } = 6;

    protected override void Register(GridController field, RendaStatue gimmick)
    {
        gimmick.GimmickProgressMax = StatueHp;
        field.RendaStatues.Add(gimmick);
    }
}
