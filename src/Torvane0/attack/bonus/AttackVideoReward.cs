/*
 * Lists the timed bonuses and plays the video of the one tapped. A cell reports its tap to
 * CellAttackVideoRewardClicked, which starts ShowVideo; a video watched to its end is passed on to
 * Delegate, which does the granting, and the popup closes. _isWatching keeps a second tap from
 * starting another video meanwhile.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Grants a bonus whose video was watched.</summary>
public interface IAttackVideoRewardDelegate
{
    void AttackVideoRewardClicked(CellAttackVideoRewardType cellType);
}

/// <summary>The menu of the four timed bonuses, each for a video.</summary>
public sealed class AttackVideoReward : BasePopup, IPopupAttack, ICellAttackVideoRewardDelegate
{
    private bool _isWatching;

    public IAttackVideoRewardDelegate? Delegate { get; set; }

    public void CellAttackVideoRewardClicked(CellAttackVideoReward cell)
    {
        // CanTap is asked again at the tap, since the cell's button only follows the state from
        // poll to poll.
        if (!_isWatching && cell.CellType.CanTap())
            ShowVideo(cell.CellType, Lifetime).Forget();
    }

    public async Task ShowVideo(CellAttackVideoRewardType cellType, CancellationToken cancellationToken)
    {
        // Looked up before the flag is set, so a type without a video throws while _isWatching is
        // still false.
        var video = VideoOf(cellType);
        _isWatching = true;
        var isWatched = await video.ShowRewardVideoAdAsync(cancellationToken);
        _isWatching = false;
        // An unfinished video grants nothing and leaves the menu open for another try.
        if (!isWatched)
            return;

        Delegate?.AttackVideoRewardClicked(cellType);
        Hide();
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("動画ボーナス"),
        body: Column(
        [
            Line($"動画を見ると、{PlayerAttackVideoRewardEntityExtension.EffectiveSeconds / 60}分間パワーアップ！"),
            .. CellAttackVideoRewardTypeCanTapValidator.All.Select(
                type => Node.Create(new CellAttackVideoReward(type) { Delegate = this }).Named($"{type}").Node),
        ]).Gap(12),
        close: _NoButton = CloseButton());

    protected override void OnStart()
    {
        base.OnStart();
        // The coin effect stays stopped until this popup is disposed of.
        AttackFlagService.I.StopCoinEffect().AddTo(this);
    }

    private static AnaLogType VideoOf(CellAttackVideoRewardType cellType) => cellType switch
    {
        CellAttackVideoRewardType.Coin => AnaLogType.EVW_Attack_BonusCoin,
        CellAttackVideoRewardType.Attack => AnaLogType.EVW_Attack_BonusAttack,
        CellAttackVideoRewardType.Stamina => AnaLogType.EVW_Attack_BonusStamina,
        CellAttackVideoRewardType.Speed => AnaLogType.EVW_Attack_BonusSpeed,
        _ => throw new ArgumentOutOfRangeException(nameof(cellType), cellType, null),
    };
}
