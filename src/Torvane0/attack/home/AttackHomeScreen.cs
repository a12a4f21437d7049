/*
 * Lays out the idle battle's home in two stages. Layout gives the screen empty field and menu
 * containers, a veil, the power-up panel and the power banner at once. OnCreate then ties the
 * panel's place to the player's dungeon data and starts FurnishAsync, which fills the menus first
 * and the battlefield next, and last fades the veil. The containers keep their place in the
 * layout, so what arrives late still lands under the veil.
 */
namespace Torvane0.Outgame;

/// <summary>The idle battle, with the mode's menus round it.</summary>
[Prefab(PrefabsType.AttackHome)]
public sealed class AttackHomeScreen : OutgameBaseScreen
{
    private const int FramesPerPiece = 2;
    private const float TileSize = 72;
    private const float TileGap = 20;
    private const float Edge = 16;
    /// <summary>
    /// Negative, since offsets from a top anchor run downwards; it clears the header by 12.
    /// </summary>
    private const float Top = -Theme.HeaderHeight - 12;
    /// <summary>
    /// The height above the footer and the power-up panel together, from which the lower menus and
    /// the banner are placed.
    /// </summary>
    private const float FieldBottom = Theme.FooterHeight + AttackPowerUpPanel.Height + 4;

    private AttackPowerUpPanel _panel = null!;
    private Node _field = null!;
    private Node _menus = null!;
    private Image _veil = null!;

    /// <summary>
    /// The veil is listed after the field and the menus, so it covers them while they fill, and
    /// before the panel and the banner, which it leaves uncovered.
    /// </summary>
    protected override Node Layout() => FullScreen(
            _field = FullScreen().Named("Field"),
            _menus = FullScreen().Named("Menus"),
            _veil = Block(Theme.Night).Filling(),
            _panel = Node.Create<AttackPowerUpPanel>(),
            Node.Create<AttackHomeTotalAttackValueChanged>().At(Anchor.Bottom, 0, FieldBottom + 96))
        .With(new AttackHome());

    protected override void OnCreate()
    {
        AttackDataService.I.PlayerAttackDungeonData.Subscribe(PlacePanel).AddTo(this);
        FurnishAsync().Forget();
    }

    // The whole screen is too much for one frame, so the rest arrives over the next few, behind a veil.
    private async Task FurnishAsync()
    {
        // Each wait is bound to Lifetime, so a screen that closes midway is not furnished further.
        await Wait.Frames(FramesPerPiece, Lifetime);
        _menus.Add(
            Menus().With(new VisibleSwitcher { IsNotDungeon = true }),
            Node.Create<AttackVideoRewardIconListView>().At(Anchor.BottomRight, -Edge, FieldBottom),
            Node.Create<AttackHomeMessageView>().At(Anchor.Top, 0, Top));

        await Wait.Frames(FramesPerPiece, Lifetime);
        _field.Add(
            Node.Create<AttackBattleField>(),
            Node.Create<AttackDungeonUIMask>().At(Anchor.Top, 0, Top),
            Node.Create<AttackAllOutWarUIMask>().At(Anchor.Top, 0, Top));

        await Wait.Frames(FramesPerPiece, Lifetime);
        // Once faded, the veil would still lie over the field and the menus unseen, so it is
        // switched off.
        Tween.To(1, 0, Motion.FadeIn.Length, alpha => _veil.Color = Theme.Night.WithAlpha(alpha))
            .BoundTo(this).OnComplete(() => _veil.SetActive(false));
    }

    // A dungeon hides the footer, whose room the panel takes.
    private void PlacePanel(PlayerAttackDungeonData data) =>
        _panel.Place(hasFooter: data.PlayerAttackDungeonEntity is not { DungeonId: > AttackDungeonEntity.MainId });

    private static Node Menus() => FullScreen(
        Column(
                TileButton("Icons/Reward/PremiumAttackPass", "パス", TileSize).Named("Pass")
                    .With(new AttackBattlePass()).Holding(Badge().With(new AttackBattlePassBadge())),
                Missions("Icons/Menu/Mission", "デイリー", ChallengeAttackType.Daily, TabTypeChallenge.AttackDaily),
                Missions("Icons/Menu/Gift", "初心者", ChallengeAttackType.BeginnerDay1, TabTypeChallenge.AttackBeginner)
                    .With(new VisibleSwitcher { IsAttackBeginnerNotCompleted = true }))
            .Gap(TileGap).At(Anchor.TopLeft, Edge, Top),
        Column(
                TileButton("Icons/Menu/Help", "あそびかた", TileSize).Named("Help").With(new AttackHomeTutorial()),
                Node.Create(new AttackVideoRewardButton(TileSize)),
                Node.Create(new ButtonAttackAdSpecialChance(TileSize)))
            .Gap(TileGap).At(Anchor.TopRight, -Edge, Top),
        Node.Create<AttackMission>().At(Anchor.BottomLeft, 8, FieldBottom));

    /// <summary>
    /// The tab names the button and chooses the badge's count, while the sheet decides where a tap
    /// leads; the two must be passed as a matching pair.
    /// </summary>
    private static Button Missions(string icon, string text, ChallengeAttackType sheet, TabTypeChallenge tab) =>
        TileButton(icon, text, TileSize).Named($"{tab}")
            .With(new AttackTransitionToChallenge(sheet)).Holding(Badge().With(new AttackChallengeBadge(tab)));
}
