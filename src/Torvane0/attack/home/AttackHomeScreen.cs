namespace Torvane0.Outgame;

/// <summary>The idle battle, with the mode's menus round it.</summary>
[Prefab(PrefabsType.AttackHome)]
public sealed class AttackHomeScreen : OutgameBaseScreen
{
    private const float TileSize = 72;
    private const float TileGap = 20;
    private const float Edge = 16;
    private const float Top = -Theme.HeaderHeight - 12;

    protected override Node Layout() => FullScreen(
            Node.Create<AttackBattleField>(),
            Node.Create<AttackDungeonUIMask>().At(Anchor.Top, 0, Top),
            Node.Create<AttackAllOutWarUIMask>().At(Anchor.Top, 0, Top),
            Menus().With(new VisibleSwitcher { IsNotDungeon = true }),
            Node.Create<AttackVideoRewardIconListView>().At(Anchor.BottomLeft, Edge, Theme.FooterHeight + AttackPowerUpPanel.Height + 4),
            // A dungeon hides the footer.
            Block(Theme.Ink).Across(Anchor.Bottom, Theme.FooterHeight),
            Node.Create<AttackPowerUpPanel>().Across(Anchor.Bottom, AttackPowerUpPanel.Height, Theme.FooterHeight),
            Node.Create<AttackHomeTotalAttackValueChanged>().At(Anchor.Bottom, 0, Theme.FooterHeight + AttackPowerUpPanel.Height + 8),
            Node.Create<AttackHomeMessageView>().At(Anchor.Top, 0, Top - 216))
        .With(new AttackHome());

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
        Node.Create<AttackMission>().At(Anchor.Top, 0, Top - 112)).Named("Menus");

    private static Button Missions(string icon, string text, ChallengeAttackType sheet, TabTypeChallenge tab) =>
        TileButton(icon, text, TileSize).Named($"{tab}")
            .With(new AttackTransitionToChallenge(sheet)).Holding(Badge().With(new AttackChallengeBadge(tab)));
}
