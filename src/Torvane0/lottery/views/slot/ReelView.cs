/*
 * Builds a reel and keeps its state: cells 120 apart, the centre of the window at height 0, and a
 * shutter over a reel that takes no part. Setup must run before a spin or FixedReel, which find
 * their symbol by a cell's value. Neither waits for that cell to come round; its symbol is swapped
 * into the cell that comes to rest.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>One reel: a strip of symbols that runs downwards and comes to rest on a given value.</summary>
/// <param name="reelTime">Seconds at full speed.</param>
public sealed partial class ReelView(float reelTime) : Component
{
    private static readonly Clip Bump = new Clip("Bump", 0.22f, Ease.OutQuad).MoveY("", 0, -14, 0);

    private readonly float _cellHeight = 120;
    private readonly List<ReelCell> _slotCells = [];
    private readonly Animator _bump = new(LotteryLook.Idle, Bump);
    private Node _reelTransform = null!;
    private Node _deActivateView = null!;
    private bool _isActivate;

    public IReadOnlyList<ReelCell> Cells => _slotCells;

    /// <summary>Lays the symbols on the strip in a new order. The first sprite stands for <paramref name="startValue"/>.</summary>
    public void Setup(IReadOnlyList<Sprite> cellSprites, int startValue, bool isActivate, Sprite? initialSprite)
    {
        _reelTransform.DestroyChildren();
        _slotCells.Clear();
        int[] order = [.. Enumerable.Range(0, cellSprites.Count)];
        // The shuffle decides the place, not the value: with startValue 1, the order 2, 0, 1 gives
        // cells valued 3, 1, 2 from the bottom up.
        Rng.Shuffle<int>(order);
        foreach (var symbol in order)
        {
            var cell = Node.Create<ReelCell>(_reelTransform);
            cell.Setup(_slotCells.Count, startValue + symbol, cellSprites[symbol], initialSprite);
            _slotCells.Add(cell);
        }

        Rewind();
        SetTakingPart(isActivate);
        if (_slotCells.Count == 0)
            LogHelper.LogError("[ReelView#Setup] _slotCells count is zero");
    }

    public void Activate() => SetTakingPart(true);

    public void DeActivate() => SetTakingPart(false);

    /// <summary>Shows the value at once.</summary>
    public void FixedReel(int stopValue)
    {
        if (!_isActivate)
            return;
        // Rewind puts cell 0 back in the window, so that is where the value must go. A value that
        // no cell has leaves cell 0 with its own symbol.
        Rewind();
        CellOf(stopValue)?.SwapValueAndImage(_slotCells[0]);
    }

    protected override Node Layout() => Box(
        96, 156,
        Sliced(LotteryLook.Parts + "Drum").Filling(),
        FullScreen(_reelTransform = Box(0, 0).At(Anchor.Center).With(_bump)).With(new Mask()),
        Sliced(LotteryLook.Parts + "DrumShade").Filling(),
        _deActivateView = Sliced(LotteryLook.Parts + "Shutter").Named("Shutter").Filling());

    /// <summary>
    /// The strip and the shutter are switched as opposites, and _isActivate makes SpinReelAsync and
    /// FixedReel return at once on a closed reel.
    /// </summary>
    private void SetTakingPart(bool isActivate)
    {
        _isActivate = isActivate;
        _reelTransform.SetActive(isActivate);
        _deActivateView.SetActive(!isActivate);
    }

    private void Rewind() => _slotCells.ForEach(cell => cell.Y = cell.Index * _cellHeight);

    private ReelCell? CellOf(int value) => _slotCells.Find(cell => cell.Value == value);
}
