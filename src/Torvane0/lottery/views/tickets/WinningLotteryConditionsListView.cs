/*
 * Adds a view for each winning number shown, large ones in a row or, when there are too many,
 * small ones in mini lists. Setup must come first, because it empties the list and chooses the
 * size for the whole grade. ShowCondition and ShowConditionImmediate then both get their view from
 * NextView.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>The winning numbers of a grade, as they are drawn.</summary>
public sealed class WinningLotteryConditionsListView : Component
{
    private const int MostAtFullSize = 3;

    private Node _originSizeRoot = null!;
    private Node _miniSizeRoot = null!;
    private bool _isUseMiniSize;
    private WinningLotteryConditionsMiniListView? _currentMiniListView;

    public void Setup(WinningConditionDTO conditionDto)
    {
        ClearList();
        // The total decides, not what is shown so far: 3 numbers stay full size, 4 are small from
        // the first on.
        _isUseMiniSize = conditionDto.WinningNumberSet.WinningNumbers.Count > MostAtFullSize;
    }

    public Task ShowCondition(
        int set, int number, LotteryEventDTO lotteryEvent, WinningConditionDTO condition, CancellationToken cancellationToken) =>
        NextView().Show(set, number, lotteryEvent, condition, onPresentation: true, cancellationToken);

    public Task ShowConditionImmediate(
        int set, int number, LotteryEventDTO lotteryEvent, WinningConditionDTO condition, CancellationToken cancellationToken) =>
        NextView().ShowImmediate(set, number, lotteryEvent, condition, onPresentation: true, cancellationToken);

    public void ClearList()
    {
        _originSizeRoot.DestroyChildren();
        _miniSizeRoot.DestroyChildren();
        // The mini list was just destroyed; kept here, it could still be given the next number.
        _currentMiniListView = null;
    }

    protected override Node Layout() => Layers(_originSizeRoot = Row().Gap(8), _miniSizeRoot = Column().Gap(4));

    private WinningLotteryConditionsView NextView()
    {
        if (!_isUseMiniSize)
            return Node.Create(new WinningLotteryConditionsView(172), _originSizeRoot);
        // True for no list as well as for a full one, so Next is asked only of a list with room.
        if (_currentMiniListView is not { IsFull: false })
            _currentMiniListView = Node.Create<WinningLotteryConditionsMiniListView>(_miniSizeRoot);
        return _currentMiniListView.Next()!;
    }
}
