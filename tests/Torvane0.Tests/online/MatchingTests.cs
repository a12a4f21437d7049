/*
 * Covers matching from the lobby to the start of a game: filling with computer players, friend
 * rooms, roles, teams and what players publish about themselves. The game and a second client,
 * _friend, are linked in memory through one RelayHub, so no network is involved. MakeRoom puts the
 * game in a friend room, ConnectFriend brings the other client to the same channel, and Pass moves
 * both on frame by frame. Most tests set master data and player data first, because rooms and
 * services read them when they are set up.
 */
namespace Torvane0.Tests;

/// <summary>The lobby's rules and the friend flows, with a plain client for the other player.</summary>
public sealed class MatchingTests : UiGameTest
{
    private const string RoomName = "friend_123456";

    private readonly RealtimeClient _friend = new() { Rules = PhotonConstant.RoomRules };

    public MatchingTests()
    {
        UseShippedMasters();
        MasterDatas.IsInited = true;
        var hub = new RelayHub();
        // ConnectFriend uses this same dial function, so both clients meet on one hub and can see
        // each other's rooms.
        Multiplayer.Dial = inbox => new LocalLink(hub, inbox);
        (Multiplayer.NickName, _friend.LocalPlayer.NickName) = ("me", "friend");
        Player.BattleJoinCount = 1;
    }

    /// <summary>
    /// Half of the window gives 50 of 100 entries, and past its end the room is full and ready. The
    /// Gati room keeps its single player and stays open.
    /// </summary>
    [Theory]
    [InlineData(VorgelGameMode.Vs100, 0.5, 50, MatchRoomState.OpenRoom)]
    [InlineData(VorgelGameMode.Vs100, 1.1, 100, MatchRoomState.ReadyToIngame)]
    [InlineData(VorgelGameMode.Gati, 1.1, 1, MatchRoomState.OpenRoom)]
    public void OnlySurvivalFillsUpAndStartsWithTheWindow(VorgelGameMode mode, double share, int entries, MatchRoomState state)
    {
        MakeRoom(mode);
        MatchRoomService.InitNpcList();
        MatchRoomService.OpenWindow();

        // Only the clock moves and no frame is stepped, so the entries and the state must follow
        // from the time at which they are read.
        Now = Now.AddSeconds(MatchRoomService.MatchingSeconds * share);

        Assert.Equal((entries, state), (MatchRoomService.GetMatchRoomPlayerDatas().Length, MatchRoomService.CurrentState));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NoComputerPlayerLeadsASmallRanking(int ranked)
    {
        // The size of the ranking has to be set before the list is made, as the ranks are handed
        // out there.
        EventGameService.PlayerEventEntityInOneGame.Pn = ranked;
        MatchRoomService.InitNpcList();

        Assert.DoesNotContain(MatchRoomService.NPCList, npc => npc.Rank == 1);
    }

    [Fact]
    public void AWolfWhoLeavesBeforeTheMatchIsStillKnownByName()
    {
        SetParam("wolf_max_player_count", 2);
        MakeRoom(VorgelGameMode.Wolf);
        Multiplayer.CurrentRoom.SetMapId(1);
        ConnectFriend(VorgelGameMode.Wolf);
        _friend.LocalPlayer.SetPlayerName("こはくのとてもながいなまえ");
        _friend.JoinRoom(RoomName);
        Canvas.Create("Canvas", children: Node.Create<MatchRoomScreen>());
        MatchRoomService.OpenWindow();
        // The friend has to be seen in the open lobby before he leaves, because his name can only
        // come from what was kept of him then.
        Pass(65);
        _friend.LeaveRoom();
        Pass(5);

        WolfService.Init();
        WolfService.WolfPlayerIds = ["friend"];
        // The name has 13 characters and is shown cut to its first eight.
        Assert.Equal("こはくのとてもな", WolfResultText.FirstWolf!.PlayerName);
    }

    [Fact]
    public void AnEarlyFriendGetsHisSlotAndTheRoomStaysShutWhenHeLeavesInTheCountDown()
    {
        SetParam("wolf_max_player_count", 2);
        MakeRoom(VorgelGameMode.Wolf);
        Multiplayer.CurrentRoom.SetMapId(1);
        ConnectFriend(VorgelGameMode.Wolf);
        // The friend joins before the lobby screen exists, so the screen must also handle players
        // who are already there and not only later arrivals.
        _friend.JoinRoom(RoomName);
        Pass(5);

        Canvas.Create("Canvas", children: Node.Create<MatchRoomScreen>());
        Pass(5);
        Assert.Equal(1, _friend.LocalPlayer.GetStartIndex());
        // Exactly one wolf is chosen, and it may be either player, so the test accepts both ids.
        Assert.Contains(Assert.Single(_friend.CurrentRoom.GetWolfPlayerIds()), new[] { "me", "friend" });

        MatchRoomService.OpenWindow();
        Pass(65);
        _friend.LeaveRoom();
        Pass(65);
        Assert.Equal(MatchRoomState.OpenRoom, MatchRoomService.CurrentState);
        // The state goes back to the open room, yet the room itself stays closed and unlisted, so
        // no newcomer can take the empty place.
        Assert.False(Multiplayer.CurrentRoom.GetIsOpen() || Multiplayer.CurrentRoom.GetIsVisible());
    }

    [Fact]
    public void WhoeverIsMasterWhenHeComesBackMeasuresTheMatchFromItsStart()
    {
        MakeRoom(VorgelGameMode.Race);
        Multiplayer.CurrentRoom.SetGameStartTime(MWUtil.Time.GetUtcNow() - 30);
        // Only the room's start time and this flag are set, as for a player who returns to a
        // running match. The past time must come from the room and not from a local timer.
        IngameService.HasCompletedCountDown = true;
        Assert.Equal(30, IngameService.GetPastTime());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANumberIsSoughtPastThePartyBattleUnlessTheServerFails(bool isServerUp)
    {
        // Skipping the time fetch stands for a working server. With false the fetch is tried and
        // fails, and the search must end with an error message.
        DebugService.Network.IsSkipFetchNtp = isServerUp;
        Assert.False(GatiService.CanPlayGatiBattle);
        ConnectFriend(VorgelGameMode.Wolf);
        // The friend's room is for another mode than the party battle, so the popup has to look
        // further before it finds the number.
        _friend.JoinOrCreateRoom(RoomName, FriendMatchService.FriendMatchRoomOption(RoomName), PhotonNetworkExtension.Lobby.SqlLobby);
        var popup = BasePopup.Open<PopupFriendMatchModeSelect>()!;
        Pass(40);

        popup.GetComponentInChildren<InputField>()!.Text = "123456";
        Tap("参加");
        // Waits for either outcome, up to 2000 frames, so that a search that never ends fails the
        // assertion instead of hanging.
        for (var waited = 0; waited < 200 && !Texts.Contains("接続エラー") && !Multiplayer.InRoom; waited++)
            Pass(10);

        Assert.Equal((isServerUp, !isServerUp), (Multiplayer.InRoom, Texts.Contains("サーバ接続に失敗しました")));
        TakeErrors();
    }

    [Fact]
    public void AHostWithoutATeamInATeamBattleStillEntersAsAFriendPlayer()
    {
        using var backend = new TestBackend(ShippedContent.OutputFolder);
        // With the largest int as every stored version, no version from the server can be higher.
        Player.Game1Version = Player.Game2Version = Player.Game3Version = Player.Game4Version = int.MaxValue;
        MasterDatas.List<EventEntity>().Insert(0, new EventEntity(5000) { IsTeamBattle = true });
        MakeRoom(VorgelGameMode.Vs100);
        // Confirms the setting: the team battle is listed first, but a host without a team does
        // not play under it.
        Assert.NotEqual(5000, EventGameService.EventIdInOneGame);

        // The task is kept and awaited only after the tap, because it cannot finish until the
        // dialog is confirmed.
        var entering = PopupBaseFriendMatch.ShowInterstitial(isSuccess: true, isMaster: true);
        Run(Wait.Until(() => Texts.Contains(GlobalWord.OK)));
        Tap(GlobalWord.OK);
        Run(entering);

        Assert.True(FriendMatchService.IsNow() && FriendMatchService.IsFriendMatchPlayer("me"));
    }

    [Fact]
    public void AnInfectedHostHasHisRankOfTheSeasonDuringATeamBattle()
    {
        MasterDatas.List<EventEntity>().Insert(0, new EventEntity(5000) { IsTeamBattle = true });
        MakeRoom(VorgelGameMode.Vs100);
        EventGameService.PlayerEventEntityInOneGame.Pn = 3;
        Multiplayer.LocalPlayer.SetIsInfection(true);
        Multiplayer.LocalPlayer.SetRank(1);
        Canvas.Create("Canvas", children: Node.Create<MatchRoomInfection>());
        Pass(30);
        // The title belongs to rank 1 among the three of the season, although a team battle is
        // listed first.
        Assert.Contains("ランク: Master", Texts);
    }

    [Theory]
    [InlineData("", 0)]
    [InlineData("無所属", 0)]
    [InlineData("赤チーム", 1)]
    public void AHostWithoutASideRaisesTheFlagForAFriendWithOne(string team, int flagId)
    {
        MakeRoom(VorgelGameMode.Vs100);
        ConnectFriend(VorgelGameMode.Vs100);
        _friend.LocalPlayer.SetZurezovTeam(team);
        _friend.JoinRoom(RoomName);
        Pass(5);

        MapLoader.Build("[map]\n#######\n#H.F.M#\n#######");
        GridController.Instance.ActivateBigFlagRandom(0);
        // An empty team and the word for no team both give 0. The friend's red team gives 1
        // although the host has no side.
        Assert.Equal(flagId, Multiplayer.CurrentRoom.GetActiveBigFlagId());

        // An older version's host raises it on any day.
        Multiplayer.CurrentRoom.SetActiveBigFlagId(1);
        // The friend becomes master, so the game now refreshes as an ordinary member. It must not
        // simply take over the 1 in the room: without a team on either side the result stays 0.
        Multiplayer.SetMasterClient(Multiplayer.OtherPlayers[0]);
        Pass(5);
        GridController.Instance.RefreshActiveBigFlag(0, 0);
        Assert.Equal(flagId, MWGameManager.ActiveBigFlagId);
    }

    [Theory]
    [InlineData(2, "神様", "青チーム")]
    [InlineData(0, "平民", "無所属")]
    public void OnlyWhoeverIsOnASideHasAJobAndThePlaceIsAlwaysTheSeasons(int teamId, string job, string team)
    {
        MasterDatas.List<EventEntity>().Insert(0, new EventEntity(5000) { IsTeamBattle = true });
        MasterDatas.List<EventDetailEntity>().Add(new() { EventId = 5000, TeamId = 2, Name = "青チーム" });
        // The battle's record gets place 1 and the season's place 2, so the expected 2 shows which
        // one is read. The job and team name depend on the team id alone.
        var battle = PlayerDatas.GetOrAdd<PlayerEventEntity>(5000);
        var season = PlayerDatas.GetOrAdd<PlayerEventEntity>(EventGameService.GetNowSeason().id);
        (battle.TeamId, battle.Rank, battle.Pn) = (teamId, 1, 9);
        (season.Rank, season.Pn) = (2, 9);
        OutgameMatchingService.SetupIngameParamsIfEnable(VorgelGameMode.Vs100, isFriendMatch: true);
        var me = new MatchRoomPlayerData(Multiplayer.LocalPlayer);
        Assert.Equal((2, job, team), (me.Rank, me.Job, Multiplayer.LocalPlayer.GetZurezovTeam()));
    }

    [Fact]
    public void ALobbyTicksTheStreakPrizesThatWerePaidBeforeADefeat()
    {
        IngameResultService.Init();
        // Pays the first two steps and nothing more, so the banner must tick two even though the
        // streak it shows is 0.
        foreach (var step in IngameResultService.GetConsecutiveWinsRewards(1).Take(2))
            IngameResultService.ApplyConsecutiveWinsReward(step.Detail, step.WinCount, 1);
        Canvas.Create("Canvas", children: Node.Create<MatchRoomBannerContinuousWin>());
        Settle();

        Assert.Contains("0", Texts);
        Assert.Equal(2, Scene.FindAll<Image>().Count(image => image.Sprite?.Name.EndsWith("Check") == true));
    }

    [Fact]
    public void TheOthersSeeThePartyInItsPresentLooks()
    {
        Run(SkinService.RestoreDefaultSkins());
        int member = GatiService.CurrentGatiBattlePartyDTO.GetSourceSkinIds()[0];
        // The count is raised to what the change of skin requires before the skin is marked as
        // changed. The others must then receive the changed id and not the member's own.
        SkinService.GetPlayerSkin(member).Count = SkinService.GetSkin(member).CountForSkinChange;
        SkinService.SetChanged(member, true);
        OutgameMatchingService.SetupIngameParamsIfEnable(VorgelGameMode.Gati, isFriendMatch: true);
        Assert.Equal(SkinService.GetSkin(member).ChangeSkinId, Multiplayer.LocalPlayer.GetGatiBattleSkinIds()![0]);
    }

    [Fact]
    public void RoomNumbersAvoidTheKnownOnesAndNeedAConnection()
    {
        var creator = new RandomIDCreator("friend_", 1, 1);
        // The list leaves the digits 5 and 9 free and holds one entry without a digit, which must
        // not disturb the choice.
        creator.RoomList.AddRange([.. "01234678".Select(digit => $"friend_{digit}"), "friend_abc"]);
        // Runs before ConnectAsync on purpose: without a connection no number can be published.
        Assert.False(Run(new MatchingAgent().PublishUniqueRoomId(creator).SendAsync()).IsSuccess);

        Run(FriendMatchService.ConnectAsync(VorgelGameMode.Vs100));
        Assert.Equal("friend_5", creator.Create());
        creator.RoomList.Add("friend_0");
        // friend_0 was listed already, so the entry only lengthens the list. Create then answers
        // null, which callers must expect.
        Assert.Null(creator.Create());
    }

    [Fact]
    public void TheAgentFailsAtOnceWhileDisconnectedAndItsMasterCancelsForEveryone()
    {
        var agent = new MatchingAgent();
        Assert.False(Run(agent.RandonMatching(null).SendAsync()).IsSuccess);
        // Unlike matching, a kick notice counts as successful even with no connection.
        Assert.True(Run(agent.NotifyKick().SendAsync()).IsSuccess);

        Run(FriendMatchService.ConnectAsync(VorgelGameMode.Vs100));
        Assert.True(Run(agent.RandonMatching(null).SendAsync()).IsSuccess);
        ConnectFriend(VorgelGameMode.Vs100);
        _friend.JoinRoom(Multiplayer.CurrentRoom!.Name);
        Pass(5);
        Assert.True(_friend.InRoom);

        // The cancel comes from the master and must take the friend out too. The frames after it
        // let him receive it.
        Assert.True(Run(agent.CancelMatching().SendAsync()).IsSuccess);
        Pass(5);
        Assert.False(_friend.InRoom || Multiplayer.InRoom);
    }

    /// <summary>
    /// The mode is set and its channel joined before the room is created. The room gets the fixed
    /// name under which the friend joins.
    /// </summary>
    private static void MakeRoom(VorgelGameMode mode)
    {
        IngameService.SetGameMode(mode);
        Run(FriendMatchService.ConnectAsync(mode));
        Run(new MatchingAgent().FriendMatching(RoomName, true, FriendMatchService.FriendMatchRoomOption(RoomName)).SendAsync());
    }

    private void ConnectFriend(VorgelGameMode mode)
    {
        // Without the channel of the same mode the friend would not find the game's room.
        _friend.Channel = PhotonManager.I.GetChannel(mode);
        _friend.Connect(Multiplayer.Dial);
        Pass(3);
    }

    /// <summary>
    /// Stepping the game alone would leave the friend's messages unread, so each frame dispatches
    /// his client first and then the game.
    /// </summary>
    private void Pass(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            _friend.Dispatch();
            GameLoop.Step();
        }
    }
}
