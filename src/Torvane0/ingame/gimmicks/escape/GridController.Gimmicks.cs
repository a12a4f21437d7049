/*
 * Takes the valve rate from the Fortress mode's gimmicks, whichever mode is running.
 */
namespace Torvane0.Ingame;

partial class GridController
{
    public float CalcRateCompletedValves() => TowerGameModeType.Fortress.CalcRateCompletedGimmicks();
}
