/*
 * Draws one row of the pass ladder: a numbered disc on the left, then the free and the paid
 * reward. Init reads the state of the step for the pass now on show and switches colours, discs
 * and marks by it. Both rewards get the same step and term id, and the callbacks set on the row
 * are passed on to both. The colours are read at Init, so a change of pass needs a new Init.
 */
namespace Torvane0.Outgame;

/// <summary>One step of a pass: its number on the ladder, and its two rewards.</summary>
[Prefab(PrefabsType.BattlePassChallengeContent)]
public sealed class BattlePassChallengeContent : ListCell
{
    public const float Height = 128;
    public const float NumberWidth = 96;

    private Label _missionNumText = null!;
    private Label _currentMissionNumText = null!;
    private Image _currentMissionNumFrame = null!;
    private Image _rightLine = null!;
    private Image _imageAcquired = null!;
    private Image _imageSelected = null!;
    private Image _numberBlack = null!;
    private Image _repeat = null!;
    private Image _bgAttack = null!;
    private BattlePassChallengeReward _freeReward = null!;
    private BattlePassChallengeReward _passReward = null!;

    /// <summary>
    /// Forwards to both tracks and stores nothing itself, so Layout must have created them first.
    /// </summary>
    public Action? OnReceived { set => _freeReward.OnReceived = _passReward.OnReceived = value; }

    /// <inheritdoc cref="BattlePassChallengeReward.OnTermEnded"/>
    public Action<bool>? OnTermEnded { set => _freeReward.OnTermEnded = _passReward.OnTermEnded = value; }

    public void Init(PassDataDetailEntity e, int termId)
    {
        var pass = BattlePassService.CurrentType;
        var state = pass.GetPlayerPassDetailState(e);
        // Open marks the step the player is on; Clear lies behind it and Close is not reached yet.
        var isCurrent = state == BattlePassChallengeState.Open;
        Node.Name = $"Step{e.Index + 1}";
        // Index counts from 0, so index 4 shows as "05". Both labels get the text because either
        // may be the visible one.
        _missionNumText.Text = _currentMissionNumText.Text = $"{e.Index + 1:00}";
        _currentMissionNumText.Color = _currentMissionNumFrame.Color = _repeat.Color = pass.ThemeColor();
        // The wolf's violet is too dark to read inside a dark outline.
        _currentMissionNumText.OutlineColor = pass == BattlePassType.Wolf ? Theme.Cream : Theme.Ink;
        _rightLine.Color = pass.ThemeDarkColor();
        _freeReward.Init(e, termId);
        _passReward.Init(e, termId);
        // Each label sits in its own full-size wrapper, and the wrapper is switched, so exactly
        // one of the two numbers shows.
        _missionNumText.Node.Parent!.Active = !isCurrent;
        _currentMissionNumText.Node.Parent!.Active = isCurrent;
        // The dark disc and its coloured frame appear for a reached step, whether current or
        // cleared.
        _numberBlack.SetActive(state != BattlePassChallengeState.Close);
        _currentMissionNumFrame.SetActive(state != BattlePassChallengeState.Close);
        _imageAcquired.SetActive(state == BattlePassChallengeState.Clear);
        _imageSelected.SetActive(isCurrent);
        // The repeat icon shares a corner with the check mark; they can't meet, since one needs
        // Open and the other Clear.
        _repeat.SetActive(isCurrent && e.IsLoop);
        _bgAttack.SetActive(pass == BattlePassType.Attack);
    }

    protected override Node Layout() => Row(
        _bgAttack = Sliced("UI/Kit/Round").Tinted(Theme.Flame.WithAlpha(0.14f)).Filling(new Insets(0, 2)),
        Number(),
        _freeReward = Node.Create(new BattlePassChallengeReward(PassType.Free)).Named("Free").Growing(),
        _passReward = Node.Create(new BattlePassChallengeReward(PassType.Pay)).Named("Pay").Growing(),
        _imageSelected = Highlight().Filling(new Insets(NumberWidth + 2, 0, -4, 0))).Gap(8);

    private static Image Disc(Color color, float size) => Picture("UI/Kit/Circle", size, size).Tinted(color).At(Anchor.Center);

    /// <summary>
    /// Order and sizes make the rings: the 66 frame covers the 62 rim and leaves a band 5 wide
    /// around the 56 dark disc. With frame and dark disc off, the plain rim shows.
    /// </summary>
    private Node Number() => Box(
        NumberWidth, Height,
        _rightLine = Block(Theme.Amber).Sized(8, Height).At(Anchor.Center),
        Disc(Theme.Ink, 72),
        Disc(Theme.Rim, 62),
        _currentMissionNumFrame = Disc(Theme.Amber, 66),
        _numberBlack = Disc(Theme.Night, 56),
        FullScreen(_missionNumText = Outlined(size: Theme.TextLarge).Filling()),
        FullScreen(_currentMissionNumText = Outlined(size: Theme.TextTitle).Filling()),
        _imageAcquired = Icon("Check", 36).At(Anchor.Center, 26, -24),
        _repeat = Icon("Outgame/Pass/Repeat", 36).At(Anchor.Center, 26, -28));
}
