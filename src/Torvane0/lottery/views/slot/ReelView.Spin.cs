/*
 * Runs a reel's strip frame by frame until a wanted value rests in the window. SpinReelAsync goes
 * through full speed, slowing down and a slow approach, then bumps and clicks; SpinReel skips the
 * slowing and the effects. Both build on RunAsync for a timed run, ApproachAsync for the landing
 * and, beneath these, Move for a single step.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

partial class ReelView
{
    private readonly float _reelTime = reelTime;
    private readonly float _reelSpeed = 1500;
    private readonly float _minSpeed = 320;
    private readonly float _slowDownTime = 0.75f;

    /// <summary>Spins, slows down and stops with a click. Cancelling leaves the strip where it is.</summary>
    public async Task SpinReelAsync(int stopValue, CancellationToken cancellationToken)
    {
        if (!_isActivate)
            return;
        await RunAsync(_reelTime, _reelSpeed, cancellationToken);
        await RunAsync(_slowDownTime, _minSpeed, cancellationToken);
        if (!await ApproachAsync(stopValue, _minSpeed, cancellationToken))
            return;
        _bump.Play(Bump.Name, 0);
        LotterySound.Play(sounds => sounds.ReelFixSEName);
    }

    /// <summary>A plainer spin, which stops dead and makes no sound.</summary>
    public void SpinReel(int stopValue)
    {
        // The caller gets no task to await, so the spin is tied to the component's Lifetime.
        SpinAsync().Forget();

        async Task SpinAsync()
        {
            await RunAsync(_reelTime, _reelSpeed, Lifetime);
            await ApproachAsync(stopValue, _reelSpeed, Lifetime);
        }
    }

    /// <summary>
    /// Speed goes evenly from _reelSpeed to endSpeed: halfway from 1500 to 320 it is 910 units a
    /// second.
    /// </summary>
    private async Task RunAsync(float seconds, float endSpeed, CancellationToken token)
    {
        for (var elapsed = 0f; elapsed < seconds; elapsed += Time.Delta)
        {
            Move(float.Lerp(_reelSpeed, endSpeed, elapsed / seconds) * Time.Delta);
            await Wait.NextFrame(token);
        }
    }

    private async Task<bool> ApproachAsync(int stopValue, float speed, CancellationToken token)
    {
        // Takes the second cell at or above the centre, or the only one there. With cells at 30,
        // 150 and 270 it is the one at 150, still above the window while its symbol is swapped.
        var arriving = _slotCells.Where(cell => cell.Y >= 0).OrderBy(cell => cell.Y).Take(2).LastOrDefault();
        if (arriving is null || CellOf(stopValue) is not { } stopCell)
        {
            LogHelper.LogWarning(
                arriving is null ? $"changeSlot is null: _slotCells count is {_slotCells.Count}" : $"No cell has the value {stopValue}.");
            return false;
        }

        arriving.SwapValueAndImage(stopCell);
        while (arriving.Y > speed * Time.Delta)
        {
            Move(speed * Time.Delta);
            await Wait.NextFrame(token);
        }

        // The last step is exactly what remains, so the cell lands on 0; rounding then clears the
        // float drift of the others.
        Move(arriving.Y);
        _slotCells.ForEach(cell => cell.Y = MathF.Round(cell.Y / _cellHeight) * _cellHeight);
        return true;
    }

    private void Move(float distance)
    {
        foreach (var cell in _slotCells)
        {
            cell.Y -= distance;
            // A cell that has left at the bottom goes back on top: with 10 cells, one at -130 goes
            // to 1070.
            if (cell.Y < -_cellHeight)
                cell.Y += _slotCells.Count * _cellHeight;
        }
    }
}
