/*
 * Plays the jumping game from its title to the end of a run and checks what is scored, paid, saved
 * and offered afterwards. The constructor clears the shipped events and rewards and leaves one
 * event that lasts from yesterday to tomorrow. Revive settings in JumpService have to be set
 * before Start, which loads the scene and taps through to play. From there the tests move the
 * player's node by hand instead of playing.
 */
namespace Torvane0.Tests;

public sealed class JumpTests : UiGameTest
{
    public JumpTests()
    {
        UseShippedMasters();
        MasterDatas.List<JumpEntity>().Clear();
        MasterDatas.List<JumpRewardEntity>().Clear();
        AddMaster(new JumpEntity { id = 1, StartDate = InDays(-1), EndDate = InDays(1), reward_group_ids = "1" });
    }

    private static GameStatement Game => Scene.Find<GameStatement>()!;

    private static JumpPlayer Jumper => Scene.Find<JumpPlayer>()!;

    /// <summary>
    /// Looked up at each use, so that an assertion after Reload sees the loaded row.
    /// </summary>
    private static PlayerJumpEntity Record => PlayerDatas.GetOrAdd<PlayerJumpEntity>(1);

    /// <summary>
    /// The run starts from a best of 100 and a total of 200, whose rewards count as paid. A score
    /// of 150 lifts the total to 350 and pays 10 + 1000. Revived at 120, it adds just 150 - 120 =
    /// 30, so 230 misses the threshold of 250 and 10 is paid. A score of 50 meets 250 exactly,
    /// which is enough for the 1000.
    /// </summary>
    [Theory]
    [InlineData(0, 150, 150, 350, 1010)]
    [InlineData(120, 150, 150, 230, 10)]
    [InlineData(0, 50, 100, 250, 1000)]
    public void ARunPaysTheThresholdsThatItCrossesOnceAndSavesThemAtOnce(int revivedAt, int score, int best, int total, int coins)
    {
        (Record.BestScore, Record.TotalScore, Player.Coin, JumpService.ReviveHeight) = (100, 200, 0, revivedAt);
        AddMaster(
            Reward(JumpRewardRuleType.Best, 100, 1), Reward(JumpRewardRuleType.Best, 150, 10),
            Reward(JumpRewardRuleType.Total, 200, 100), Reward(JumpRewardRuleType.Total, 250, 1000));
        Start();

        FallFrom(score);
        // Changing the player's data after the end must not book the run a second time; the totals
        // below allow for one booking.
        Jumper.Data.Value = Jumper.Data.Value with { DirectionType = DirectionType.Left };

        Assert.Equal(score > 100, Game.Data.Value.IsNewRecord);
        Assert.Contains($"{total}", Texts);
        Reload();
        Assert.Equal((best, total, coins), (Record.BestScore, Record.TotalScore, Player.Coin));
    }

    [Fact]
    public void AnEventThatEndsDuringTheRunStillCountsIt()
    {
        Start();
        Now = Now.AddDays(2);

        FallFrom(40);

        Assert.Equal(40, Record.BestScore);
        Assert.True(GameLoop.StepUntil(() => Game.Data.Value.GameStatementType == GameStatementType.GameOverDone, 4));
    }

    [Fact]
    public void ATitleThatStandsOpenGoesOverToTheNextEvent()
    {
        // 1 / 86400 of a day is one second, so this event opens a second after the first one
        // closes. The clock is set a second before that close, and the wait of four seconds passes
        // both moments.
        AddMaster(new JumpEntity { id = 2, StartDate = InDays(1 + 1 / 86400d) });
        Now = Now.AddDays(1).AddSeconds(-1);
        SceneType.Jump.Load();

        Run(Wait.Seconds(4));

        Assert.Equal(2, Game.Event?.id);
    }

    [Fact]
    public void ARevivedRunStandsOnTheRetryFloorAndIsSafeForThreeSecondsOfPlay()
    {
        (JumpService.ReviveHeight, JumpService.ReviveRemainCount) = (2000, 0);
        Start();

        // 170 steps stay just inside the three seconds of protection, so the hit below is ignored;
        // the 15 further steps lead past them before the ambush.
        GameLoop.Step(170);
        Jumper.JumpEnemyCollisionDetected(true);
        Assert.InRange(Jumper.Node.Position.Y, 1996.5f, 2001);
        Assert.False(Game.Data.Value.IsOver);

        GameLoop.Step(15);
        Node.Create<JumpEnemy>().Named("Ambush").InjectPlayer(Jumper);
        Scene.FindByPath("Ambush")!.Position = Jumper.Node.Position;
        Assert.True(GameLoop.StepUntil(() => Game.Data.Value.GameStatementType == GameStatementType.GameOverDone, 5));
        Assert.False(Scene.FindAll<Label>().Single(label => label.PlainText.StartsWith("復活")).GetComponentInParent<Button>()!.Interactable);
    }

    [Theory]
    [InlineData(2, "復活 残り4回")]
    [InlineData(3, "復活")]
    public void ARevivedRunEndsByAFallAtTheTopToo_WhereOnlyAHigherScoreIsWorthAnotherRevive(int aboveTheLastFloor, string offer)
    {
        // The first start serves to measure the highest floor, as the revive height must be set
        // before the scene of the second one loads.
        Start();
        var top = (int)Scene.FindAll<JumpFloor>().Max(floor => floor.Node.Position.Y);
        (JumpService.ReviveHeight, JumpService.ReviveRemainCount) = (top + aboveTheLastFloor, 4);
        Start();

        Jumper.Node.Position = Jumper.Node.Position with { X = 4 };
        Assert.True(GameLoop.StepUntil(() => Game.Data.Value.GameStatementType == GameStatementType.GameOverDone, 10));
        Assert.Equal(offer != "復活", Scene.FindAll<Label>().Single(label => label.PlainText == offer)
            .GetComponentInParent<Button>()!.Interactable);
    }

    [Fact]
    public void ABreakingFloorCarriesOneBounceAndTheSidesJoin()
    {
        Start();
        var floor = Scene.FindAll<JumpFloor>().First(other => other.Data.Value.IsBroken);
        Jumper.Node.Position = floor.Node.Position + Vector3.UnitY / 2;

        Assert.True(GameLoop.StepUntil(() => !floor.IsAlive, 1));
        Assert.True(Jumper.GetComponent<RigidBody>()!.Velocity.Y > 0);

        // Just short of the right edge with D held down, the player comes out on the left side.
        Jumper.Node.Position = Jumper.Node.Position with { X = 4.9f };
        Input.Queue.KeyDown(Key.D);
        GameLoop.Step(10);
        Assert.InRange(Jumper.Node.Position.X, -5, -3);
    }

    [Fact]
    public void BlocksAreStackedGroupByGroupWithoutGaps()
    {
        // The first number is how often a group is repeated: 1, 2 twice, 4 not at all, then 3
        // once. Each block starts 18 above the one before.
        var blocks = Run(JumpBlockManager.GenerateBlocksAsync([new(2, [1, 2]), new(0, [4]), new(1, [3])], CancellationToken.None));

        Assert.Equal("12123", string.Concat(blocks.Select(block => block.Prefab!.Name[^1])));
        Assert.Equal([0, 18, 36, 54, 72], blocks.Select(block => (int)block.PositionY));
    }

    /// <summary>
    /// Group 1 is the one that the constructor's event refers to; a reward in another group would
    /// not belong to it.
    /// </summary>
    private static JumpRewardEntity Reward(JumpRewardRuleType rule, int score, int coins) => new()
    {
        reward_group_id = 1,
        rule_type_int = (int)rule,
        score = score,
        reward_type_int = (int)RewardType.Coin,
        reward_params = $"{coins}",
    };

    private static void Start()
    {
        Scene.Load(nameof(SceneType.Jump));
        Settle();
        Tap("スタート");
        Assert.True(GameLoop.StepUntil(() => Game.Data.Value.GameStatementType == GameStatementType.Now, 5));
    }

    /// <summary>
    /// Reaches the height and then drops 9 units below it, which ends the run within two steps. For
    /// 150 the peak is 150.5, scored as 150. MaxReachY is set by hand because no step runs between
    /// the two moves.
    /// </summary>
    private static void FallFrom(int height)
    {
        Jumper.Node.Position = new Vector3(0, height + 0.5f, 0);
        Jumper.Data.Value = Jumper.Data.Value with { MaxReachY = height + 0.5f };
        Jumper.Node.Position = new Vector3(0, height - 8.5f, 0);
        GameLoop.Step(2);
        Assert.True(Game.Data.Value.IsOver);
    }
}
