namespace Torvane0.Tests;

/// <summary>A player past the first tutorial, with empty master tables: each test brings the rows of what it wants shown.</summary>
public abstract class HomeTest : UiGameTest
{
    protected HomeTest()
    {
        MainTutorialPhase.CompletedMainTutorial.Complete();
        PlayerDatas.AnalyticsEntity.TotalRandomMatchCount = 2;
        Player.EnableReview = false;
        AddMaster(new SkinEntity { id = 1, PrefabId = 1, SkinSize = SkinSize.M });
        SetParam("install_campaign_skin", 1);
        SkinService.AddPlayerSkin(1);
    }

    protected static BasePopup[] Popups => [.. Scene.FindAll<BasePopup>().Where(popup => !popup.IsHiding)];

    protected static void Arrive()
    {
        SceneType.Outgame.Load();
        Settle();
    }

    /// <summary>Checks that one popup shows, with this text, and answers it.</summary>
    protected static void Answer(string shownText, string button = GlobalWord.Close)
    {
        Assert.Single(Popups);
        Assert.Contains(Texts, text => text.Contains(shownText));
        Tap(button);
        Settle();
    }
}
