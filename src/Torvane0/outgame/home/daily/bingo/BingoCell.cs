/*
 * Draws one cell of the bingo card: a mission, and a stamp that drops on it once achieved. A value
 * pushed to Data runs Refresh, which passes the mission on, tints the card and compares the state
 * with the player's stored stamp row. Only a stamp not yet stored plays its animation, and
 * IsStampAnimationNow is true meanwhile so that the card can wait for it.
 */
namespace Torvane0.Outgame;

public readonly record struct BingoCellData(BingoTermEntity BingoTerm, int Index, ChallengeContentData ChallengeContentData)
{
    /// <summary>
    /// Goes by the order of the enum's values, so adding or moving a state there changes which
    /// cells are stamped.
    /// </summary>
    public bool IsStamped => ChallengeContentData.StateType > ChallengeContentStateType.Opened;
}

public interface IBingoCellDelegate
{
    void ChallengeContentDebugPlusButtonTapped();
}

/// <summary>One mission of the card, stamped once it is achieved. Its reward is paid by the card, not by a tap.</summary>
public sealed class BingoCell : Component, IChallengeContentDelegate
{
    public const float Side = 164;

    /// <summary>How far below the middle the stamp sits, clear of the title.</summary>
    public const float StampDrop = 26;

    /// <summary>
    /// Leaves a gap of 6 between cells, which makes the pitch 170: index 0 lies at (-170, 170), 4
    /// in the middle and 5 at (170, 0).
    /// </summary>
    private const float Pitch = Side + 6;
    /// <summary>
    /// Longer than the clip's 0.6 seconds, so the landed stamp can be seen for a moment before the
    /// card goes on.
    /// </summary>
    private const float StampSeconds = 1;

    private static readonly Color Achieved = Color.Hex(0xc8c8c8).WithAlpha(0.5f);

    /// <summary>
    /// Unseen until 0.15 s, the stamp then fades in while it shrinks from 2.6 times its size to 0.9
    /// and turns upright by 0.35 s, and settles at full size by 0.6 s.
    /// </summary>
    private static readonly Clip Stamping = new Clip("Stamp", 0.6f)
        .Alpha("", (0.15f, 0f), (0.25f, 1f))
        .Scale("", (0.15f, 2.6f), (0.35f, 0.9f, Ease.InQuad), (0.6f, 1f, Ease.OutBack))
        .Angle("", (0.15f, -30f), (0.35f, 0f));

    private Animator _stampAnimator = null!;
    private Mission _challengeContent = null!;

    public ReactiveProperty<BingoCellData> Data { get; } = new();

    public IBingoCellDelegate? Delegate { get; set; }

    public bool IsStampAnimationNow { get; private set; }

    /// <summary>A cell's middle, from the middle of the card.</summary>
    public static Vector2 Centre(int index) => new Vector2(index % 3 - 1, 1 - index / 3) * Pitch;

    public void ChallengeContentSuccessGetReward(ChallengeContentData data) { }

    public void ChallengeContentTransitionButtonTapped(ChallengeContent challengeContent) { }

    public void ChallengeContentDebugPlusButtonTapped() => Delegate?.ChallengeContentDebugPlusButtonTapped();

    protected override Node Layout() => Box(
        Side, Side,
        _challengeContent = Node.Create<Mission>().Filling(),
        Icon("Outgame/Daily/Stamp", 96).Named("Stamp").At(Anchor.Center, 0, -StampDrop).Hidden()
            .With(_stampAnimator = new Animator(Stamping)));

    protected override void OnCreate()
    {
        _challengeContent.Delegate = this;
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(BingoCellData data)
    {
        // The property's initial value and a cell without a mission have no detail, and must not
        // create a stamp row.
        if (data.ChallengeContentData.Detail is null)
            return;
        _challengeContent.Data.OnNext(data.ChallengeContentData);
        _challengeContent.Face.Color = data.IsStamped ? Achieved : Color.White;

        var stamp = PlayerDatas.GetOrAdd<PlayerBingoStampEntity>(data.BingoTerm.id, data.Index);
        var isNew = data.IsStamped && stamp.BingoStampStateType() == BingoStampStateType.NoStamp;
        _stampAnimator.SetActive(data.IsStamped);
        // A new stamp plays from the start; one seen before goes straight to the end of the clip.
        _stampAnimator.Play(Stamping.Name, isNew ? 0 : 1);
        if (!isNew)
            return;
        // Stored before the animation ends, so that another refresh does not drop the stamp again.
        // The card saves the row once all stamps have landed.
        stamp.StampStateTypeInt = (int)BingoStampStateType.Stamped;
        WaitForStampAnimationAsync().Forget();
    }

    private async Task WaitForStampAnimationAsync()
    {
        // Set before the first await, so it is already true when the push to Data returns, which
        // is when the card checks it.
        IsStampAnimationNow = true;
        await Wait.Seconds(StampSeconds, Lifetime);
        IsStampAnimationNow = false;
    }

    private sealed class Mission : ChallengeContent
    {
        /// <summary>
        /// Kept so that the cell can tint the background of an achieved mission.
        /// </summary>
        public Image Face { get; private set; } = null!;

        protected override bool KeepsBreaks => true;

        protected override Node Layout() => Column(
            Face = Sliced("UI/Kit/Card").Filling(),
            btnGet = Node.Create<Button>().Named("Button_Get").Filling(),
            btnTransition = Node.Create<Button>().Filling(),
            textTitle = Outlined(size: Theme.TextSmall).Sized(Side - 16, 50),
            _thumbnail = Node.Create<RewardThumbnail>().Sized(60),
            ProgressBar(),
            DebugButtons()).Gap(2).Padded(new Insets(12, 10, 12, 12));
    }
}
