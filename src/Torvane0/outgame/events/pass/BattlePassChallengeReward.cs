/*
 * Shows one track's reward for a step and handles its tap. Init stores the step, its term id and
 * the reward, then draws the state. OnTap first checks that the term is still running, then asks
 * for the state afresh and either explains the reward, receives it or passes it to UnReceive.
 * Receiving goes through ConfirmWaste and DoReceive, which applies the reward and records it on
 * the current pass.
 */
namespace Torvane0.Outgame;

/// <summary>A step's reward on one track. A tap receives it if it can, and otherwise shows what it is.</summary>
public sealed partial class BattlePassChallengeReward(PassType passType) : Component
{
    private readonly PassType _passType = passType;
    private RewardThumbnail _rewardThumbnail = null!;
    private Label _textName = null!;
    private Button _button = null!;
    /// <summary>
    /// Null until the first Init with a step; taps and DoReceive do nothing until then.
    /// </summary>
    private PassDataDetailEntity? _entity;
    /// <summary>
    /// The term the step was shown for, compared at tap time with the one then running.
    /// </summary>
    private int _termId;
    private RewardType _rewardType;
    private int _rewardValue;

    public Action? OnReceived { get; set; }

    /// <summary>Is told whether no other term has followed.</summary>
    public Action<bool>? OnTermEnded { get; set; }

    private static BattlePassType Pass => BattlePassService.CurrentType;

    public void Init(PassDataDetailEntity? e, int termId)
    {
        // A null step leaves the earlier content and binding in place.
        if (e is null)
            return;
        (_entity, _termId, (_rewardType, _rewardValue)) = (e, termId, e.RewardOf(_passType));
        var state = BattlePassService.GetBattlePassRewardState(_passType, e);
        _rewardThumbnail.InitWithMode(_rewardType, _rewardValue, RewardThumbMode.Others);
        _rewardThumbnail.RefreshState(state.ToRewardThumbState());
        // The name gives way to the call to receive only in the CanReceive state.
        var name = RewardSentenceUtil.Title(_rewardType, _rewardValue);
        (_textName.Text, _textName.Color) = state == BattlePassRewardState.CanReceive ? ("受け取る", Theme.Amber) : (name, Theme.Cream);
        Bind();
    }

    public void Bind() => _button.OnClick.RefreshListenerWithSE(OnTap);

    /// <summary>
    /// Applies the reward without the confirm popup. The receipt is recorded in the settle callback
    /// and not here, so the apply service decides when the thumbnail and the pass change.
    /// </summary>
    public void DoReceive(Action? onReceiveCB)
    {
        if (_entity is null)
            return;
        RewardApplyService.ApplyAndShowResultIfEnableWithoutConfirmPopup(_rewardType, new[] { _rewardValue }, onReceiveCB, settle: () =>
        {
            _rewardThumbnail.RefreshState(StateRewardThumb.Received);
            // The flag tells the pass which track was received: true for the paid one.
            Pass.ReceivePassReward(_entity, _passType == PassType.Pay);
        }).Forget();
    }

    /// <summary>
    /// The thumbnail is made untappable so that the whole row acts as one button. The paid track
    /// alone gets a tinted background.
    /// </summary>
    protected override Node Layout() => _button = Tappable(ListRow(
        _passType == PassType.Pay ? Sliced("UI/Kit/Round").Tinted(Theme.Rose.WithAlpha(0.22f)).Filling(5) : null,
        _rewardThumbnail = Node.Create<RewardThumbnail>().Untappable().Sized(80),
        _textName = Paragraph(size: Theme.TextSmall + 2).Tall(88).Growing()).Gap(2).Padded(10, 0).Sized(0, 116));

    private void OnTap()
    {
        if (_entity is null)
            return;
        // The list can outlive its term. If it was built for term 7 and term 8 now runs, the
        // callback gets false; if none runs, the id is 0 and it gets true. Either way nothing is
        // received.
        if (Pass.GetCurrentPassData() is var term && term.id != _termId)
        {
            OnTermEnded?.Invoke(term.id == 0);
            return;
        }

        // The state is read again because it may have changed since Init. A state without a case
        // here makes the tap do nothing.
        switch (BattlePassService.GetBattlePassRewardState(_passType, _entity))
        {
            case BattlePassRewardState.Lock:
                Lock();
                break;
            case BattlePassRewardState.CanReceive:
                ConfirmWaste(() => DoReceive(OnReceived));
                break;
            case BattlePassRewardState.UnReceive:
                Pass.UnReceive(_passType, _entity);
                break;
        }
    }

    /// <summary>
    /// Asks first when the reward would be partly lost or has little use: balls over the limit, or
    /// a virus while already infected. The receive action is handed to that dialog, and otherwise
    /// runs at once.
    /// </summary>
    private void ConfirmWaste(Action receive)
    {
        if (_rewardType == RewardType.Ball && BlueBallService.WillOverflow(_rewardValue))
            PopupCommon.ShowBlueBallOverflow(receive, null);
        else if (_rewardType == RewardType.Virus && PlayerDatas.PlayerEntity.IsInfection)
            RewardApplyService.ConfirmSecondVirus(receive);
        else
            receive();
    }
}
