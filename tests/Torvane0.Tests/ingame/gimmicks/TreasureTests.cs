/*
 * Checks treasure from both ends: boxes and furniture opened with the keys in a match, and the
 * tables in TreasureService from which their contents are drawn. Boxes in the room go through
 * closed, opened and returned, and may come back as another type, steered by parameters that are
 * set before Play. OnlyTreasure narrows the draw where a test needs to know what it will find.
 * Event boxes also need their event in the master data before the match starts, and the popup and
 * name plate are checked through their own controllers.
 */
namespace Torvane0.Tests;

public sealed class TreasureTests : GimmickTest
{
    [Fact]
    public void ABoxOpensAfterAFullHoldAndComesBackAsAPresentOnce()
    {
        SetParam("rate_change_presentbox_from_treasure", 2);
        SetParam("interval_treasure_box", 3);
        Play("T", "H");
        OnlyTreasure(TreasureType.GasMask);
        var box = Field.Treasures.Single();
        Walk(Key.Up);

        // A hold of 1.2 seconds is too short and 1.5 is enough, so the full hold lies between the
        // two.
        Act(1.2);
        Assert.Equal(TreasureBox.State.Close, box.CurState);

        Act(1.5);
        Seconds(0.5);
        Assert.Contains("ガスマスク を獲得！", Texts);
        Assert.True(Scene.Find<TreasureFloatingTimer>()!.IsActive());

        Seconds(3);
        Assert.Equal((TreasureBox.State.Close, TreasureBox.Type.PresentBox), (box.CurState, box.CurType));

        // Opening the present box brings back a normal one, although the rate that made the
        // present is unchanged.
        Act(1.5);
        Seconds(3.5);
        Assert.Equal(TreasureBox.Type.Normal, box.CurType);
    }

    [Fact]
    public void ABoxStaysShutIfTheMatchIsWonDuringTheHold()
    {
        Play("T", "H");
        Walk(Key.Up);
        // The pointer is never released. Its two seconds would be enough to open the box, so only
        // the win in between can have kept it shut.
        Input.Queue.PointerDown(new Vector2(320, 400));
        Seconds(1);
        Run(Driver.ShowResultWinAsync(WinReason.Debug));
        Seconds(1);
        Assert.Equal(TreasureBox.State.Close, Field.Treasures.Single().CurState);
    }

    [Fact]
    public void ARaceBoxOpensAtATouchAndCanThenBeWalkedOver()
    {
        Play("T", "H", mode: VorgelGameMode.Race);
        Walk(Key.Up);
        // A tap of 0.1 seconds is enough here. The same key that only turned the player towards
        // the box then carries him onto its cell.
        Act();
        Walk(Key.Up);
        Assert.Equal(new Vector2Int(2, 4), Here);
    }

    [Fact]
    public void ASecondFindEndsTheFirstPopupAndANoticeMeanwhileIsDropped()
    {
        Play("", "H");
        var popups = Scene.Find<PopupItemController>()!;
        var hidden = new List<int>();

        popups.Show(TreasureType.Coin, 25, () => hidden.Add(1));
        Seconds(1);
        popups.Show(TreasureType.BlueFlag, 3, () => hidden.Add(2));
        popups.ShowNotification("もう何もない");
        // The second popup is still up after 1.4 seconds and gone after 2. The list shows that
        // each callback ran once and in order.
        Seconds(1.4);
        Assert.Equal([1], hidden);
        Assert.Contains("青旗3本を獲得！", Texts);
        Assert.DoesNotContain("もう何もない", Texts);

        Seconds(0.6);
        Assert.Equal([1, 2], hidden);
    }

    [Fact]
    public void FurnitureIsSearchedOnceAndNeverFromABoardedSide()
    {
        // The board is on the lower side of the second piece, which is where the player stands at
        // (3, 3). Its id 9 must therefore be missing from the checks at the end.
        Play("?b", "H", "b = CheckedObject CheckId=9 Lock=Down + Block");
        Walk(Key.Up);
        Act();
        Seconds(2.5);
        Act();
        Assert.Contains("もう何もない", Texts);

        Walk(Key.Right, Key.Up);
        Act();
        Seconds(2);
        Assert.Equal([1], Me.Checks);
    }

    [Fact]
    public void OfAMapsAncientBoxesOnlyOneStandsThereFromTheStart()
    {
        AddMaster(new SpecialEventEntity { id = 1, Type = (int)SpecialEventType.KeyFes, GroupId = 1 });
        // Three places are drawn for the box, and only one of them may be filled when the match
        // starts.
        Play("K.K.K", "H");
        Assert.Single(Scene.FindAll<BlueKeyTreasureBox>());
    }

    [Fact]
    public void TheAncientBoxWantsThreeKeysAndGivesTheFestivalSkin()
    {
        AddMaster(new SpecialEventEntity { id = 1, Type = (int)SpecialEventType.KeyFes, GroupId = 1 });
        Play("K", "H");
        var box = Scene.Find<BlueKeyTreasureBox>()!;
        var skinId = SpecialEventService.GetEventReward(1)!.Amount;
        Walk(Key.Up);
        // Without keys a press changes nothing. The same press opens the box once three keys are
        // held and it has begun to shine.
        Act(1);
        Assert.Equal(BlueKeyTreasureBox.State.Close, box.CurState);

        Me.AddBlueKeyCount(3);
        Seconds(5);
        Assert.True(box.ShineCloseSprite.Node.Active);

        Act(1);
        Assert.Equal(BlueKeyTreasureBox.State.Open, box.CurState);
        Assert.Contains(SkinService.GetSkin(skinId).Name + "を入手しました", Texts);
        // Ownership is read after Reload, not straight after the box has opened.
        Reload();
        Assert.Equal(1, SkinService.OwnedCount(skinId));
    }

    [Fact]
    public void AVirusBoxFollowsTheNewestActionOnItsCell()
    {
        // A party battle played alone is won at once, so the box is brought into a survival match.
        Play("", "H");
        var box = Node.Create<VirusBox>(Field.Node);
        box.CurGrid = new GridCell(2, 4);
        Field.VirusBoxes.Add(box);
        var found = new List<TreasureType>();
        (Me.IsGatiPlayer, Me.OnGetTreasure) = (true, sender => found.Add(sender.Treasure.Type));
        Seconds(0.1);
        // Until an action makes it appear, the box does not block its cell.
        Assert.False(IsWall(2, 4));

        // The box reads the actions recorded for its cell: this one brings it out, and once it has
        // been opened it hides again.
        Me.AddActionTimeline(box.CurGrid, ActionType.VirusBoxAppear);
        Until(() => box.IsAppeard, 4);
        Seconds(0.1);
        Walk(Key.Up);
        Act(2);
        Assert.Equal([TreasureType.Virus], found);
        Until(() => box.IsHidden, 2);
    }

    [Fact]
    public void AmountsComeFromThePoolOfTheBoxAndWeightsFollowTheMatch()
    {
        TreasureService.Initialize();
        Assert.InRange(TreasureService.ProbabilityDict.Values.Sum(), 85, 110);
        Assert.Equal(0, TreasureService.ProbabilityDict[TreasureType.BlueFlag]);
        Assert.Equal(3, TreasureService.GetEntityByTreasureCount(5).Param);

        OnlyTreasure(TreasureType.Coin);
        // Present boxes draw from a separate table that OnlyTreasure does not clear, so it is
        // emptied and filled again here.
        TreasureService.ProbabilityDictPresentBox.Clear();
        TreasureService.Initialize(TreasureType.Coin, 1, 1);
        Assert.Equal([10, 25, 60], Amounts(TreasureBox.Type.Normal));
        Assert.Equal([40, 80, 200], Amounts(TreasureBox.Type.PresentBox));
        Assert.Equal([701], Amounts(TreasureBox.Type.TobrikBox));

        // Draws 300 times so that even a rare amount should turn up, then keeps the different
        // amounts in rising order.
        static int[] Amounts(TreasureBox.Type box) =>
            [.. Enumerable.Range(0, 300).Select(_ => TreasureService.GetTreasureRandom(box).Amount).Distinct().Order()];
    }

    [Theory]
    [InlineData(VorgelGameMode.Vs100, TreasureType.GasMask, true)]
    [InlineData(VorgelGameMode.DravikFive, TreasureType.GasMask, false)]
    [InlineData(VorgelGameMode.Wolf, TreasureType.GasMask, false)]
    [InlineData(VorgelGameMode.Race, TreasureType.ConfusionGas, false)]
    [InlineData(VorgelGameMode.RaceGP, TreasureType.ConfusionGas, true)]
    public void ABoxHoldsNothingThatItsMatchHasNoUseFor(VorgelGameMode mode, TreasureType type, bool isFound)
    {
        // No match is started: the weights depend on the mode that is set when Initialize runs, so
        // the order of these two calls matters. A weight of 0 means that the type is never drawn.
        IngameService.SetGameMode(mode);
        TreasureService.Initialize();
        Assert.Equal(isFound, TreasureService.ProbabilityDict[type] > 0);
    }

    [Fact]
    public void TheNamePlateShowsKeysUntilThereAreEnough()
    {
        Play("", "H");
        // The icon is hidden until the first key, so the search has to include inactive nodes. It
        // shows for one and two keys and goes at the third.
        var icon = Scene.Find<BlueKeyIcon>(includeInactive: true)!.Node;
        foreach (var isShown in new[] { true, true, false })
        {
            Me.AddBlueKeyCount(1);
            Seconds(1);
            Assert.Equal(isShown, icon.ActiveInHierarchy);
        }
    }

    [Fact]
    public void OnACollaborationMapBoxesComeBackWithItsSkinUpToTheLimit()
    {
        SetParam("rate_change_tobrikbox_from_treasure", 2);
        SetParam("rate_change_presentbox_from_treasure", 0);
        SetParam("limit_number_tobrik_treasure", 1);
        SetParam("interval_treasure_box", 3);
        Play("T", "H", tag: "Tobrik");
        OnlyTreasure(TreasureType.Coin);
        Walk(Key.Up);

        // The first box comes back with the skin. Opening that one uses up the limit of 1, so the
        // next two are normal; the present rate of 0 keeps other types out.
        foreach (var next in new[] { TreasureBox.Type.TobrikBox, TreasureBox.Type.Normal, TreasureBox.Type.Normal })
        {
            Act(1.5);
            Seconds(3.5);
            Assert.Equal(next, Field.Treasures.Single().CurType);
        }

        Assert.Equal([701], Me.SkinIdFromTreasureList);
    }
}
