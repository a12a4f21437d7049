/*
 * Checks the reveal of drawn prizes: how taps and skips move it on, and which movie, sound and NEW
 * mark a prize gets. Open stores the results in GachaService before it loads the scene, because
 * the screen takes its prizes from there. The tests then call the screen's own methods and step a
 * set number of frames, so the checks depend on where in the animation each call falls.
 */
namespace Torvane0.Tests;

public sealed class GachaMovieScreenTests : RevealTest
{
    /// <summary>
    /// Frames to step before a revealed prize accepts the next call to proceed.
    /// </summary>
    private const int UntilSettled = 125;

    private static GachaUnitResultAnimation Reveal => Scene.FindAll<GachaUnitResultAnimation>().Single();

    [Fact]
    public void ATapHurriesTheOpeningButNotThePrizeAndEachPrizePopsOnce()
    {
        var screen = Open(13, 25);
        screen.ProceedToNext();
        Assert.DoesNotContain("きつねび", Texts);

        // This call leads to the first prize. The one 60 frames later comes while it is still
        // popping and must neither cut it short nor start the second.
        screen.ProceedToNext();
        GameLoop.Step(60);
        screen.ProceedToNext();
        Assert.Equal(RevealState.Popping, Reveal.State);
        Assert.Subset(Texts.ToHashSet(), new HashSet<string> { "きつねび", "1/2", "NEW!" });

        GameLoop.Step(UntilSettled);
        screen.ProceedToNext();
        GameLoop.Step(UntilSettled + 30);
        Assert.Contains("ピエロ", Texts);
        Assert.True(screen.CanShowResult());
    }

    [Fact]
    public void SkippingInAnAllYouCanDrawPlayStopsAtTheBlankAndWaitsForIt()
    {
        GachaService.GachaResultMode = GachaResultMode.InfiniteNow;
        var screen = Open(2, 3, 99);
        screen.SkipToResult();
        // Even two skips in a row may not pass the blank, skin 99; a skip after it has been shown
        // opens the result.
        screen.SkipToResult();
        GameLoop.Step(UntilSettled + 30);
        Assert.Contains("ハズレくん", Texts);

        screen.SkipToResult();
        Settle();
        Assert.Single(Scene.FindAll<GachaResultScreen>());
    }

    /// <summary>
    /// The value is a skin id only for skins, so 25 coins get the plain movie and the normal sound
    /// although skin 25 gets the special ones.
    /// </summary>
    [Theory]
    [InlineData(RewardType.Skin, 25, "GachaStar3", "se_gacha_special")]
    [InlineData(RewardType.Skin, 37, "GachaStar1", "")]
    [InlineData(RewardType.Coin, 25, "GachaStar1", "se_gacha_normal")]
    public void RarityChoosesTheMovieAndTheSound(RewardType type, int value, string movie, string sound)
    {
        var data = GachaMovieScreen.CreateGachaAnimModel(new(null, type, value));
        Assert.Equal((movie, sound), (Path.GetFileNameWithoutExtension(data.StarClipPath), data.SeName));
    }

    [Fact]
    public void OnlyTheFirstCopyOfAGrantedSkinIsNew()
    {
        GachaService.GachaResults = Skins(1, 13, 13);
        // The grant comes first, so both copies of 13 are owned by the time the models are built;
        // the mark must still go to the first copy alone. Skin 1 was owned before.
        GachaService.ApplyRewardsAndHistories(default);
        var shown = GachaService.GachaResults.ConvertAll(GachaMovieScreen.CreateGachaAnimModel);
        Assert.Equal([false, true, false], shown.ConvertAll(data => data.IsNew));
    }

    private static GachaMovieScreen Open(params int[] skinIds)
    {
        // Every movie file is filled with plain text before the scene loads, so the reveal has to
        // work without a playable clip.
        foreach (var movie in Enum.GetValues<GachaMovieResourceDownloader.ResourceFile>())
            File.WriteAllText(GachaMovieResourceDownloader.GetResourceFilePath(movie), "damaged");
        GachaService.GachaResults = Skins(skinIds);
        SceneType.Gacha.Load();
        GameLoop.Step(3);
        return Scene.FindAll<GachaMovieScreen>().Single();
    }
}
