namespace Torvane0.Outgame;

/// <summary>The idle battle, with the mode's menus round it.</summary>
[Prefab(PrefabsType.AttackHome)]
public sealed class AttackHomeScreen : OutgameBaseScreen
{
    private const float TileSize = 72;
    private const float TileGap = 20;
    private const float Edge = 16;
    private const float Top = -Theme.HeaderHeight - 12;
    private const float FieldBottom = Theme.FooterHeight + AttackPowerUpPanel.Height + 8;

    private AttackPowerUpPanel _panel = null!;

    protected override Node Layout() => FullScreen(
            Node.Create<AttackBattleField>(),
            Node.Create<AttackDungeonUIMask>().At(Anchor.Top, 0, Top),
            Node.Create<AttackAllOutWarUIMask>().At(Anchor.Top, 0, Top),
            Menus().With(new VisibleSwitcher { IsNotDungeon = true }),
            Node.Create<AttackVideoRewardIconListView>().At(Anchor.BottomRight, -Edge, FieldBottom),
            _panel = Node.Create<AttackPowerUpPanel>().Across(Anchor.Bottom, AttackPowerUpPanel.Height, Theme.FooterHeight),
            Node.Create<AttackHomeTotalAttackValueChanged>().At(Anchor.Bottom, 0, FieldBottom + 96),
            Node.Create<AttackHomeMessageView>().At(Anchor.Top, 0, Top - 144))
        .With(new AttackHome());

    // A dungeon hides the footer, whose room the panel takes.
    protected override void OnCreate() => AttackDataService.I.PlayerAttackDungeonData.Subscribe(data =>
    {
        var footer = data.PlayerAttackDungeonEntity is { DungeonId: > AttackDungeonEntity.MainId } ? 0 : Theme.FooterHeight;
        _panel.Across(Anchor.Bottom, AttackPowerUpPanel.Height + Theme.FooterHeight - footer, footer);
    }).AddTo(this);

    private static Node Menus() => FullScreen(
        Column(
                TileButton("Icons/Reward/PremiumAttackPass", "パス", TileSize).Named("Pass")
                    .With(new AttackBattlePass()).Holding(Badge().With(new AttackBattlePassBadge())),
                Missions("Icons/Menu/Mission", "デイリー", ChallengeAttackType.Daily, TabTypeChallenge.AttackDaily),
                Missions("Icons/Menu/Gift", "初心者", ChallengeAttackType.BeginnerDay1, TabTypeChallenge.AttackBeginner)
                    .With(new VisibleSwitcher { IsAttackBeginnerNotCompleted = true }))
            .Gap(TileGap).At(Anchor.TopLeft, Edge, Top),
        Column(
                TileButton("Icons/Menu/Help", "遊び方", TileSize).Named("Help").With(new AttackHomeTutorial()),
                Node.Create(new AttackVideoRewardButton(TileSize)),
                Node.Create(new ButtonAttackAdSpecialChance(TileSize)))
            .Gap(TileGap).At(Anchor.TopRight, -Edge, Top),
        Node.Create<AttackMission>().At(Anchor.BottomLeft, 8, FieldBottom)).Named("Menus");

    private static Button Missions(string icon, string text, ChallengeAttackType sheet, TabTypeChallenge tab) =>
        TileButton(icon, text, TileSize).Named($"{tab}")
            .With(new AttackTransitionToChallenge(sheet)).Holding(Badge().With(new AttackChallengeBadge(tab)));
}
