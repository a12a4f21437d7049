/*
 * Covers the running game: play on a stage, the pay for a win, the stage menu with its tickets,
 * and the shop. The constructor keeps a single season and opens it for both modes, so that a test
 * can end or change it by moving the clock or its dates. Tests of play go through Start, which
 * picks a stage and loads the scene, and then put the runner next to a monster or on the goal.
 * Menu tests open PopupRunMain instead and need no running stage.
 */
namespace Torvane0.Tests;

public sealed class RunTests : UiGameTest
{
    private const int SkinId = 5;

    private readonly RunEntity _run;

    public RunTests()
    {
        UseShippedMasters();
        _run = MasterDatas.List<RunEntity>()[0];
        MasterDatas.List<RunEntity>().RemoveAll(other => other != _run);
        (_run.StartDate, _run.EndDate, _run.start_date_hard) = (InDays(-1), InDays(1), InDays(-1));
    }

    /// <summary>
    /// Filled once a stage is loaded, so Start has to come first.
    /// </summary>
    private static RunCharaController Runner => RunGameController.MyChara!;

    private PlayerRunEntity Wallet => PlayerDatas.GetOrAdd<PlayerRunEntity>(_run.id);

    [Fact]
    public void ARunnerJumpsTwiceAndThenOnlyAfterLanding()
    {
        Start(1);
        var body = Runner.GetComponent<RigidBody>()!;

        // The elements are evaluated in order, so these are three tries in a row without a
        // landing; the fourth, in the assertion below, follows one.
        bool[] jumped = [Jumps(), Jumps(), Jumps()];
        Assert.True(GameLoop.StepUntil(() => !Runner.IsJumping, 2));

        Assert.Equal([true, true, false, true], jumped.Append(Jumps()));

        bool Jumps()
        {
            // Six steps let the speed of the jump before fall below the mark, so that a refused
            // jump is not taken for a new one.
            GameLoop.Step(6);
            Runner.Jump();
            GameLoop.Step();
            return body.Velocity.Y > RunCharaController.HumanPace.JumpForceRate - 1;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AMonsterWaitsUntilItIsSeenAndKillsUnlessTheRunnerIsInvincible(bool isInvincible)
    {
        DebugService.Run.IsInvincible = isInvincible;
        Start(2);
        var monster = Scene.FindByPath("Enemy1")!;
        var post = monster.Position.X;

        GameLoop.Step(30);
        Assert.Equal(post, monster.Position.X);
        // Four units to the left is near enough for the monster to see the runner and set off
        // towards it.
        Runner.Node.Position = monster.Position - new Vector3(4, 0, 0);
        GameLoop.Step(60);

        Assert.True(monster.Position.X < post);
        Assert.Equal(!isInvincible, Runner.HasDead);
        Assert.Equal(isInvincible, Runner.Node.Position.X > monster.Position.X);
        // Neither dying nor getting past the monster leaves a record of the map.
        Assert.Empty(PlayerDatas.List<PlayerRunMapEntity>());
    }

    /// <summary>
    /// The 30 is paid in the first row alone, where an uncleared stage goes straight from 0 to 2.
    /// With 26 coins it stops at 1, and a stage already at 1 reaches 2 without it. The extra 2
    /// comes with 26 or 27 coins but not with 9, and the lower score of the last row leaves the
    /// best at 27.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 27, 2, 27, 27 + 2 + 30)]
    [InlineData(0, 0, 26, 1, 26, 26 + 2)]
    [InlineData(1, 26, 27, 2, 27, 27 + 2)]
    [InlineData(2, 27, 9, 2, 27, 9)]
    public void AWinPaysItsBonusesAndKeepsTheBest(int clearedBefore, int bestBefore, int coins, int cleared, int best, int paid)
    {
        PlayerDatas.ApplyReward((int)RewardType.Skin, SkinId);
        var record = PlayerDatas.GetOrAdd<PlayerRunMapEntity>(_run.id, 1, 0);
        (record.HasCleardInt, record.BestScore) = (clearedBefore, bestBefore);
        Start(1);
        Assert.Equal(SkinId, Runner.GetComponentInChildren<RunCharaSprite>()!.Data.Value.Skin!.id);

        RunGameService.Coin = coins;
        Runner.Node.Position = Scene.Find<RunGoal>()!.Node.Position;
        Settle();

        // Loading replaces the player's data, so the record has to be fetched again to show what
        // was saved.
        Reload();
        record = PlayerDatas.List<PlayerRunMapEntity>().Single();
        Assert.Equal((cleared, best, paid), (record.HasCleardInt, record.BestScore, Wallet.Coin));
    }

    [Fact]
    public void ASeasonThatEndsDuringTheRunPaysNothingButLeadsOut()
    {
        Start(1);
        Now = Now.AddDays(2);

        Runner.Node.Position = Scene.Find<RunGoal>()!.Node.Position;
        // The clock has passed the end date by a day, yet the goal must still lead to a way back,
        // without pay.
        GameLoop.Step(300);

        Assert.Equal(0, Wallet.Coin);
        Assert.Contains("戻る", Texts);
        Assert.DoesNotContain("タップでスキップ", Texts);
    }

    [Fact]
    public void AStageWearsTheTilesTheColourAndTheWeatherOfItsGroup()
    {
        Start(11);

        var tiles = Scene.Find<Tilemap>()!.GetTileDatas().Select(placed => placed.Tile).OfType<Tile>().ToList();
        // Needed because the check of every tile below would also pass on an empty list.
        Assert.NotEmpty(tiles);
        Assert.All(tiles, tile => Assert.StartsWith("MapTips_Snow_", tile.Name, StringComparison.Ordinal));
        Assert.Equal(RunGameService.MapData.Group!.BgColor(), Camera.Main!.Background);
        Assert.NotNull(Scene.Find<Snow>());
    }

    [Fact]
    public void WithoutTicketsOrVideosTheMenuSaysWhereTicketsAre_AlsoIfAPassEndsAtTheLastMoment()
    {
        MasterDatas.List<NotEnoughTokenVideoEntity>().Get(_run.stage_not_enough_token_video_id).limit_count = 0;
        // The pass has 30 seconds left: the ticket costs 0 at first, and 1 once the clock has
        // moved on a minute with the popup still open.
        Wallet.ExPassExpireAt = (long)MWUtil.Time.GetNow() + 30;
        PopupRunMain.Show();
        Settle();

        Tap("02");
        Assert.Null(Scene.Find<PopupRunTicket>());
        Tap("01");
        Settle();
        Assert.Equal("0", Price());
        Now = Now.AddMinutes(1);
        Run(Wait.Seconds(2));
        Assert.Equal("1", Price());
        Tap("挑戦");
        Settle();

        Assert.NotNull(Scene.Find<PopupTowerHowTo>());
        Assert.False(RunGameService.IsNow);

        static string Price() => Scene.Find<PopupRunTicket>()!.OkButton.GetComponentsInChildren<Label>()[^1].PlainText;
    }

    [Fact]
    public void AMenuThatStandsOpenShowsTheNextSeasonsStages()
    {
        AddMaster(new RunEntity { id = 999, StartDate = InDays(1), resource_id = 1, normal_map_group_ids = _run.normal_map_group_ids });
        // Stage 1 counts as cleared in the old season, which would open stage 2 there. The new
        // season uses the same map groups but has no record, so stage 2 must stay shut.
        PlayerDatas.GetOrAdd<PlayerRunMapEntity>(_run.id, 1, 0).HasCleardInt = 1;
        PopupRunMain.Show();
        Settle();

        Now = Now.AddDays(2);
        Run(Wait.Seconds(2));
        Tap("02");
        Assert.Null(Scene.Find<PopupRunTicket>());
    }

    [Fact]
    public void AHardRunThatOutlastsTheSeasonLeadsBackToTheStagesThatAreOpen()
    {
        _run.start_date_hard = InDays(1);
        // The mode left over from the last run is Hard, which now opens tomorrow; the menu has to
        // fall back to Normal.
        RunGameService.MapData = new() { Mode = RunSelectMode.Hard };
        PopupRunMain.Show();
        Settle();

        Tap("01");
        Assert.Equal(RunSelectMode.Normal, Scene.Find<PopupRunTicket>()!.Data.Mode);
    }

    [Fact]
    public void ASkinIsPaidForOnceAndItsSuccessorComesOnSale()
    {
        (_run.shop_detail_group_ids, Wallet.Coin) = ("404,11", 2000);
        Assert.Equal([110], Listed());
        BasePopup.Open<PopupRunShop>();
        Settle();

        Tap("600");
        Settle();

        Reload();
        Assert.Equal((1400, 1), (Wallet.Coin, SkinService.OwnedCount(30)));
        // Buying 110 for 600 of the 2000 coins brings 111 into the list, ahead of the item just
        // sold.
        Assert.Equal([111, 110], Listed());

        IEnumerable<int> Listed() => RunShopDetailData.List(_run).Select(item => item.RunShopDetail.id);
    }

    /// <summary>
    /// The index counts from 1 through the stages of all rows. Map and countdown settings are in
    /// place before the scene loads, and the stage is set after Init.
    /// </summary>
    private void Start(int index)
    {
        var stage = RunGameService.GenerateDatas(_run, RunSelectMode.Normal).SelectMany(row => row.Datas).ElementAt(index - 1);
        (DebugService.Run.ForcedMapId, DebugService.Run.CanSkipStartCountDown) = (stage.Data.map_id, true);
        RunGameService.Init();
        RunGameService.MapData = stage;
        Scene.Load(nameof(SceneType.Run));
        GameLoop.Step(3);
    }
}
