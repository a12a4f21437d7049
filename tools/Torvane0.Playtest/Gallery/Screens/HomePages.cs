/*
 * Stages the home screen in several states, the shop's header and the popups that meet a player at
 * home. Home sets up a fixed player and opens the screen; Everything and Evolving first change the
 * data and then call it, so that the screen is built from the changed data. The campaign list is
 * shared master data, so the methods that add a row to it also empty it again.
 */
namespace Torvane0.Playtest;

/// <summary>The home screen and the popups that meet a player there.</summary>
internal static class HomePages
{
    [Gallery("home/Home", Frames = 55)]
    public static void Home(ScriptRun run)
    {
        MainTutorialPhase.CompletedMainTutorial.Complete();
        MasterDatas.List<SpecialChanceEntity>().Clear();
        var player = PlayerDatas.PlayerEntity;
        (player.Coin, player.Gem, player.Exp) = (12480, 320, 2600);
        // The egg clock is put 100 before now, so the wait is already under way in the picture.
        player.LastEggGotAt = (int)MWUtil.Time.GetNow() - 100;
        // The pet is given to the player before its id is made the current one, and both lines
        // read the same first row.
        PetService.ApplyPlayerPet(MasterDatas.List<PetInfoEntity>()[0]);
        player.CurPetId = MasterDatas.List<PetInfoEntity>()[0].id;
        UiPages.Show(OutgameScreenType.Home);

        // What the day has to tell would cover the picture.
        run.Do("close-popups Play 30");
    }

    [Gallery("home/everything", Frames = 55)]
    public static void Everything(ScriptRun run)
    {
        var season = MasterDatas.FirstUnlocked<EventEntity>()!;
        var campaigns = MasterDatas.List<IpEntity>();
        // Borrowing the dates of an unlocked season makes the campaign run on whatever day the
        // gallery is used.
        campaigns.Add(new() { id = 1, StartDate = season.StartDate, EndDate = season.EndDate });
        Home(run);
        // Waits 54 frames, one short of the 55 in the attribute, so the row is there while the
        // screen builds up. Clear then empties the whole list, not just the added row.
        Observable.TimerFrame(54).Subscribe(_ => campaigns.Clear());
    }

    [Gallery("home/evolving", Frames = 55)]
    public static void Evolving(ScriptRun run)
    {
        var skin = SkinService.GetSkin(PlayerDatas.PlayerEntity.SkinId);
        // Two copies more than a change costs: with a cost of 10 the player holds 12. It has to be
        // set before Home opens the screen.
        SkinService.GetOriginalPlayerSkin(skin.id).Count = skin.CountForSkinChange + 2;
        Home(run);
    }

    [Gallery("home/header-shop")]
    public static void FourCounters(ScriptRun run) => UiPages.Show(OutgameScreenType.Shop);

    [Gallery("home/PopupTutorial")]
    public static void Tutorial(ScriptRun run) => TutorialTypeExtension.ShowDravikFiveTutorialIfNeeded().Forget();

    [Gallery("home/PopupTutorialSelect")]
    public static void TutorialSelect(ScriptRun run) => BasePopup.Open<PopupTutorialSelect>();

    [Gallery("home/PopupBattlePassHowto")]
    public static void PassHowto(ScriptRun run) => BasePopup.Open<PopupBattlePassHowto>();

    [Gallery("home/PopupInfoNewsMain")]
    public static void NewsList(ScriptRun run) => BasePopup.Open<PopupInfoNewsMain>();

    /// <summary>
    /// Index 1 is the second article, so the table needs at least two rows.
    /// </summary>
    [Gallery("home/PopupInfoNewsDetail")]
    public static void Article(ScriptRun run) => NewsReading.Open(new InfoNewsData(MasterDatas.List<InfoNewsEntity>()[1]));

    [Gallery("home/PopupImageInformation")]
    public static void PictureArticle(ScriptRun run) =>
        PopupImageInformation.ShowAsync(new Node(), "Torvaneへようこそ", "Textures/Information/InfoPopup0335", "挑戦する", default).Forget();

    [Gallery("home/PopupEvent")]
    public static void Banner(ScriptRun run) => BasePopup.Open<PopupEvent>()!.Init("season", () => { });

    [Gallery("home/PopupIP")]
    public static void Collaboration(ScriptRun run)
    {
        var campaigns = MasterDatas.List<IpEntity>();
        var season = MasterDatas.FirstUnlocked<EventEntity>()!;
        // Up to three articles are linked to the campaign; a shorter news table gives fewer ids.
        int[] articles = [.. MasterDatas.List<InfoNewsEntity>().Take(3).Select(news => news.id)];
        campaigns.Add(new() { id = 1, StartDate = season.StartDate, EndDate = season.EndDate, InfoIds = articles });
        BasePopup.Open<PopupIP>();
        // Cleared as soon as Open returns, so the popup has to read its campaign while it opens.
        campaigns.Clear();
    }

    [Gallery("home/PopupCompensation")]
    public static void Compensation(ScriptRun run) =>
        PopupCompensation.Show("お詫びの品", [(RewardType.Coin, 500), (RewardType.Gem, 30), (RewardType.Skin, 13)], () => { });

    [Gallery("home/PopupInstallCampaign01")]
    public static void InstallCampaign(ScriptRun run) => BasePopup.Open<PopupInstallCampaign01>();
}
