/*
 * SpawningLayer creates a floor for each painted cell, and Register adds it to the field's
 * CrackFloors.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Lays cracked floors.</summary>
public sealed class TilemapCrack : SpawningLayer<CrackFloor>
{
    protected override void Register(GridController field, CrackFloor gimmick) => field.CrackFloors.Add(gimmick);
}
