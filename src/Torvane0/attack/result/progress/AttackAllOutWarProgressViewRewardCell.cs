/*
 * Draws one reward mark that positions itself on its parent. The owner sets Data, and Refresh then
 * moves the node's anchor along the bar, loads the thumbnail and picks the overlays for the state.
 */
namespace AttackProgressView;

/// <summary>
/// Open shows the bare thumbnail, NewGet adds the check and the pulsing text, and OldGet adds the
/// check and the mask.
/// </summary>
public enum AttackAllOutWarProgressViewRewardCellState
{
    Open,
    NewGet,
    OldGet,
}

/// <summary>A damage reward; <c>ProgressRate</c> is its place along the bar, from 0 to 100.</summary>
public readonly record struct AttackAllOutWarProgressViewRewardCellData(
    AttackAllOutWarProgressViewRewardCellState State, int RewardTypeInt, int RewardParam, int ProgressRate);

/// <summary>A damage reward, pointing at its place on the boss's bar.</summary>
[Prefab(PrefabsType.AttackAllOutWarProgressViewRewardCell)]
public sealed class AttackAllOutWarProgressViewRewardCell : Component
{
    private Node _imageMask = null!;
    private Image _imageCheck = null!;
    private Label _textGet = null!;
    private RewardThumbnail _rewardThumb = null!;

    public ReactiveProperty<AttackAllOutWarProgressViewRewardCellData> Data { get; } = new();

    protected override Node Layout() => Box(68, 68,
        Icon("Down", 28).At(Anchor.Bottom, 0, -20),
        _rewardThumb = Node.Create<RewardThumbnail>().Sized(68).At(Anchor.Center),
        _imageMask = Cover(),
        _imageCheck = Icon("Check", 40).At(Anchor.Center),
        _textGet = GoldText("GET!", Theme.TextBody).Sized(80, 32).At(Anchor.Top, 0, 14).With(new Animator(Motion.Pulse)));

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(AttackAllOutWarProgressViewRewardCellData data)
    {
        // Equal anchors pin the cell to a point at a fraction of the parent's width, so a rate of
        // 25 gives 0.25 and the mark follows when the bar is resized. The float divisor matters,
        // since whole-number division would put each rate below 100 at 0.
        Node.AnchorMin = Node.AnchorMax = new(data.ProgressRate / 100f, 0.5f);
        Node.AnchoredPosition = new(0, 8);
        _rewardThumb.Init((RewardType)data.RewardTypeInt, data.RewardParam);
        _imageMask.Active = data.State == AttackAllOutWarProgressViewRewardCellState.OldGet;
        _imageCheck.SetActive(data.State != AttackAllOutWarProgressViewRewardCellState.Open);
        _textGet.SetActive(data.State == AttackAllOutWarProgressViewRewardCellState.NewGet);
    }
}
