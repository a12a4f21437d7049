/*
 * Puts a player with one skin in front of the shipped machines and gives derived tests the steps
 * to build results, show them and answer what appears.
 */
namespace Torvane0.Tests;

/// <summary>The shipped machines, for a player past the first tutorial.</summary>
public abstract class RevealTest : UiGameTest
{
    protected RevealTest()
    {
        UseShippedMasters();
        MainTutorialPhase.CompletedMainTutorial.Complete();
        SkinService.AddPlayerSkin(1);
    }

    protected static GachaTermEntity TermOf(GachaRuleType rule) =>
        MasterDatas.List<GachaTermEntity>().First(term => term.RuleType() == rule);

    protected static List<GachaResultData> Skins(params int[] ids) => [.. ids.Select(id => new GachaResultData(null, RewardType.Skin, id))];

    protected static GachaResultScreen ShowResult()
    {
        // Has to be set before the load, because the screen that the scene opens with is chosen
        // from it.
        OutgameScreenManager.InitializedScreenType = OutgameScreenType.GachaResult;
        SceneType.Outgame.Load();
        Settle();
        return Scene.FindAll<GachaResultScreen>().Single();
    }

    protected static void Answer(string button)
    {
        Tap(button);
        Settle();
    }

    /// <summary>
    /// Answers a video request at once, inside the dispatch: args[1] is called for a watched video
    /// and args[2] for one that was not.
    /// </summary>
    protected static void AnswerVideos(bool isWatched) =>
        GlobalEventDispatcher.Register(DispatchEventType.ShowRewardVideoAd, args => ((Action)args[isWatched ? 1 : 2]!)());
}
