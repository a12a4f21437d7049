/*
 * Stages the gacha's reveal animation for several kinds of prize, and the result screen for a draw
 * of five. Each reveal starts RevealAsync and returns at once, so the picture depends on waiting
 * enough frames for the download and animation to finish. The result page instead fills the static
 * draw data of GachaService and opens the real screen.
 */
namespace Torvane0.Playtest;

/// <summary>Each kind of prize as the gacha reveals it, before its movie.</summary>
internal static class RevealPages
{
    /// <summary>
    /// Shared by the reveal pages, as they all wait for the same download and animation.
    /// </summary>
    private const int UntilSettled = 140;

    [Gallery("reveal/one-star", Frames = UntilSettled)]
    public static void OneStar(ScriptRun run) => Reveal(RewardType.Skin, 99);

    [Gallery("reveal/two-stars", Frames = UntilSettled)]
    public static void TwoStars(ScriptRun run) => Reveal(RewardType.Skin, 13);

    [Gallery("reveal/four-stars", Frames = UntilSettled)]
    public static void FourStars(ScriptRun run) => Reveal(RewardType.Skin, 38);

    [Gallery("reveal/monster", Frames = UntilSettled)]
    public static void Monster(ScriptRun run) => Reveal(RewardType.AttackSkin, 12);

    [Gallery("reveal/word", Frames = UntilSettled)]
    public static void Word(ScriptRun run) => Reveal(RewardType.Word, 136);

    [Gallery("reveal/coins", Frames = UntilSettled)]
    public static void Coins(ScriptRun run) => Reveal(RewardType.Coin, 500);

    [Gallery("reveal/result")]
    public static void Result(ScriptRun run)
    {
        (RewardType Type, int Value)[] prizes =
            [(RewardType.Skin, 38), (RewardType.Skin, 1), (RewardType.AttackSkin, 12), (RewardType.Word, 136), (RewardType.Coin, 500)];
        GachaService.GachaResults = [.. prizes.Select(prize => new GachaResultData(null, prize.Type, prize.Value))];
        // Set along with the results before the screen opens, so that it does not find the
        // parameters of an earlier draw, or none.
        GachaService.LastDrawedGachaParameters = new(null, null, new GachaTermEntity());
        UiPages.Show(OutgameScreenType.GachaResult);
        run.Do("""close-popups "ガチャTOPへ" 5""");
    }

    /// <summary>
    /// Forget drops the task, so the caller cannot wait for the reveal or catch its failure.
    /// </summary>
    private static void Reveal(RewardType type, int value) => RevealAsync(new(null, type, value)).Forget();

    private static async Task RevealAsync(GachaResultData prize)
    {
        // Awaited first, so the resources are there before the animation is created.
        await new GachaMovieResourceDownloader().DownloadAsync();
        var reveal = Node.Create<GachaUnitResultAnimation>();
        UiPages.Show(reveal);
        // The prize is set once the node is on screen and before playing, so the animation starts
        // with its content in place.
        reveal.Data.Value = GachaMovieScreen.CreateGachaAnimModel(prize);
        reveal.PlayJumpingToOpened();
    }
}
