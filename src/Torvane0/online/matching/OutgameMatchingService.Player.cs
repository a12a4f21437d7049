namespace Torvane0.Online;

// What the others in the room will see of the local player.
partial class OutgameMatchingService
{
    /// <summary>The gather event that runs now, if any.</summary>
    public static GatherEntity? CurrentGather => MasterDatas.FirstUnlocked<GatherEntity>();

    /// <summary>The percentage that the player's skins add in the current gather event.</summary>
    public static int GatherBonus => CurrentGather is { } gather
        ? MasterDatas.List<GatherBonusEntity>()
            .Where(bonus => bonus.group_id == gather.bonus_group_id)
            .Sum(bonus => bonus.GetRate(SkinService.GetPlayerSkin(bonus.skin_id).OwnedCount()))
        : 0;

    /// <summary>Sets the game mode and the local player's properties, and leaves the loading overlay up.</summary>
    public static void SetupIngameParamsIfEnable(VorgelGameMode gameMode, bool isFriendMatch, Action? onTeamBattleEntried = null)
    {
        TowerService.SelectedTower = null;
        ResetSkinAndPetOnDotModeIfNeeded();
        IngameService.SetGameMode(gameMode);
        CommonLoading.I.ShowAsync().Forget();

        var me = Multiplayer.LocalPlayer;
        me.SetPlayerName(Player.PlayerName);
        me.SetRankingImageId(Player.FixedRankingImageId);
        me.SetSkinId(Player.SkinId);
        me.SetExp(Player.Exp);
        me.SetIsInfection(!isFriendMatch && InfectionService.CanPlayInfection());
        me.SetIsSkinChange(SkinService.CanShowKirakira(Player.SkinId));
        me.SetGatherBonus(GatherBonus);
        PublishStanding(EventGameService.EventIdInOneGame);

        if (gameMode == VorgelGameMode.Gati)
        {
            // A member may have changed its look since the party was stored.
            GatiService.UpdateCurrentGatiBattleParty(GatiService.CurrentGatiBattlePartyDTO);
            PublishParty(GatiService.CurrentGatiBattlePartyDTO);
        }

        if (gameMode == VorgelGameMode.RaceGP)
            me.SetScore(RaceService.GetPlayerData(SpecialEventType.RaceGP).GetScore());
        if (DebugService.Photon.Environment != "prd")
            PublishAura();
    }

    /// <summary>While the dot mode is on, everyone wears a dot skin and has no pet.</summary>
    public static void ResetSkinAndPetOnDotModeIfNeeded()
    {
        var isDot = SkinService.GetSkin(Player.SkinId).IsDot;
        if (!MasterDatas.IsUnlockDotMode() || (isDot && Player.CurPetId <= 0))
            return;
        if (!isDot)
        {
            Player.SkinId = (int)MasterDatas.GetParam("dot_default_skin_id", 290);
            SkinService.AddPlayerSkinIfNewSkin(SkinService.GetPlayerSkin(Player.SkinId));
        }

        Player.CurPetId = 0;
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
    }

    public static int ValidateUsingChangedSkin(int usingSkinId) => ValidateUsingChangedSkin(SkinService.GetSkin(usingSkinId));

    /// <summary>The skin to show: the base one, if the player wears an evolved look that he has not earned.</summary>
    public static int ValidateUsingChangedSkin(SkinEntity masterData)
    {
        var original = SkinService.GetOriginalSkin(masterData.id);
        var owned = SkinService.GetPlayerSkin(original.id);
        if (!SkinService.IsUsingEvolvedSkin(original, owned) || owned.IsEvolved)
            return masterData.id;
        owned.IsUsingEvolvedSkin = false;
        return original.id;
    }

    // In a friend room those on a side read everybody's job, and the others everybody's place in the season.
    private static void PublishStanding(int eventId)
    {
        var (me, rows) = (Multiplayer.LocalPlayer, PlayerDatas.List<PlayerEventEntity>());
        var standing = rows.Get(eventId);
        me.SetRank(rows.Get(IngameService.CurrentGameMode.ToRankingType().GetShownEventId()).Rank);
        me.SetZurezovTeam(EventGameService.GetEventDetail(eventId, standing.TeamId).Name);
        me.SetZurezovTitle(standing.TeamId > 0 ? MWGameManager.GetTeamJob(standing.Rank, standing.Pn).Name() : "");
    }

    private static void PublishParty(GatiBattlePartyDTO party)
    {
        int[] skinIds = [.. party.SourceSkins.Take(GatiService.PartySize).Select(skin => skin.id)];
        Multiplayer.LocalPlayer.SetIsSkinChange(SkinService.CanShowKirakira(skinIds.FirstOrDefault()));
        Multiplayer.LocalPlayer.SetGatiBattleSkinIds([.. skinIds, SkinService.GetBlueSkin(party.BlueEntity.id).id]);
    }

    // The aura is last season's prize.
    private static void PublishAura()
    {
        IngameService.AuraType = PlayerDatas.List<PlayerEventEntity>().Get(RankingType.Season.GetShownEventId() - 1).GetAuraType();
        Multiplayer.LocalPlayer.SetAuraType((int)IngameService.AuraType);
    }
}
