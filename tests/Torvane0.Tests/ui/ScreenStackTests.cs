/*
 * Walks the outgame screens by calling Transition on their types, then checks the way back and the
 * state that each move keeps or resets. The constructor prepares the backend and the masters
 * before Enter loads the scene, because the screens use both. Only the connection test does
 * without Enter: it creates bare Listener nodes and calls the joined callback by hand.
 */
namespace Torvane0.Tests;

using static OutgameScreenType;

public sealed class ScreenStackTests : UiGameTest
{
    // The screens are the real ones, which read their rows and call the server.
    public ScreenStackTests()
    {
        UseNewBackend();
        UseShippedMasters();
    }

    private static OutgameScreenManager Manager => OutgameScreenManager.Instance!;

    [Theory]
    [InlineData(new[] { QuestSelect, Ranking, Ranking }, new[] { Ranking, QuestSelect, Home })]
    [InlineData(new[] { QuestSelect, Shop, Menu, Setting }, new[] { Setting, Menu })]
    [InlineData(new[] { Skin, GachaResult, NormalLoginBonus }, new[] { Skin, Home })]
    [InlineData(new[] { Tower }, new[] { TowerSelect })]
    [InlineData(new[] { TreasureTower }, new[] { TowerSelect })]
    public void TheWayBackRetracesOnlyTheScreensThatStack(OutgameScreenType[] visited, OutgameScreenType[] expected)
    {
        Enter(Home);
        foreach (var type in visited)
            type.Transition();

        // The list starts with the current screen and grows with each step back. After
        // QuestSelect, Ranking, Ranking it reads Ranking, QuestSelect, Home, so the repeated visit
        // added no entry; after Menu, the earlier QuestSelect and Shop are gone.
        List<OutgameScreenType> wayBack = [Manager.CurrentScreenType];
        while (Manager.BackIfEnable())
            wayBack.Add(Manager.CurrentScreenType);
        GameLoop.Step();

        Assert.Equal(expected, wayBack);
        Assert.Single(Scene.FindAll<OutgameBaseScreen>());
    }

    [Fact]
    public void AForcedTransitionKeepsTheStackAndTheAttackModeUntilAMenuScreenResetsThem()
    {
        Enter(AttackHome);
        // Enter set this to AttackHome, so loading the scene has put it back to Home.
        Assert.Equal(Home, OutgameScreenManager.InitializedScreenType);
        TowerService.TowerType = TowerType.Daily;

        Challenge.TransitionWithParams([0, 1]);
        Assert.Equal((AttackHome, true, TowerType.Daily), State());
        Assert.Equal(ChallengeAttackType.Daily, ChallengeService.CurrentAttackType);

        Menu.Transition();
        Assert.Equal((Menu, false, TowerType.Normal), State());

        static (OutgameScreenType, bool, TowerType) State() =>
            (Manager.CurrentScreenType, AttackFlagService.I.Data.Value.IsNow, TowerService.TowerType);
    }

    /// <summary>
    /// End is the one value without a screen class; a new screen type that lacks one fails here.
    /// </summary>
    [Fact]
    public void EveryScreenTypeHasAClassThatClaimsItsTemplate() =>
        Assert.Equal([End], Enum.GetValues<OutgameScreenType>().Where(type => type.ToScreenClass() is null));

    [Fact]
    public void TheScreenActivatedLastHearsTheConnectionAndSetsUpAtEachActivation()
    {
        // Second is activated last, so it alone hears the first joined call. Switching first off
        // and on sets it up again and makes it the latest, so the next call goes to it.
        var (first, second) = (Node.Create<Listener>(), Node.Create<Listener>());
        PhotonManager.I.OnJoinedRoomCB!();
        first.SetActive(false);
        first.SetActive(true);
        PhotonManager.I.OnJoinedRoomCB!();

        Assert.Equal(["set up", "set up", "joined"], first.Heard);
        Assert.Equal(["set up", "joined"], second.Heard);
    }

    private static void Enter(OutgameScreenType type)
    {
        // The start screen must be chosen before the load that reads it.
        OutgameScreenManager.InitializedScreenType = type;
        SceneType.Outgame.Load();
        GameLoop.Step(2);
    }

    private sealed class Listener : OutgameBaseScreen
    {
        public List<string> Heard { get; } = [];

        protected override void OnCreate() => AddOnEnableIfInitedDBCB(() => Heard.Add("set up"));

        protected override void OnJoinedRoomCB() => Heard.Add("joined");
    }
}
