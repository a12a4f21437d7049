/*
 * Builds the entrance clips as keyframes of time, value and optional easing, addressed by node
 * path. The caller supplies the state name under which the clip is played. ResultController starts
 * the level bars only when its entrance ends or is skipped, so a longer clip also delays them. In
 * each clip the buttons finish fading in exactly at the clip's end.
 */
namespace Torvane0.Ingame.Result;

/// <summary>The entrances of the result screens.</summary>
internal static class ResultMotion
{
    /// <summary>
    /// These paths must match the node names in the screens' layouts; renaming a node there means
    /// changing it here.
    /// </summary>
    private const string Title = "Wrapper/WinText";
    private const string Verdict = "Wrapper/Verdict";
    private const string Hero = "Wrapper/ResultHero";
    private const string Scores = "Wrapper/LabelTitleParent";
    private const string Buttons = "Wrapper/Buttons";

    /// <summary>The title lands like a stamp and the winner springs up under it.</summary>
    public static Clip Triumph(string state) => new Clip(state, 2, Ease.OutQuad)
        .Alpha("Bg", (0f, 0f), (0.5f, 1f))
        .Alpha(Title, (0.1f, 0f), (0.3f, 1f))
        .Scale(Title, (0.1f, 3f), (0.45f, 0.9f, Ease.InQuad), (0.7f, 1f, Ease.OutBack))
        .Alpha(Verdict, (0.6f, 0f), (0.9f, 1f))
        .Scale(Hero, (0.45f, 0f), (0.9f, 1f, Ease.OutBack))
        .Alpha(Scores, (1.1f, 0f), (1.35f, 1f))
        .Scale(Scores, (1.1f, 0.8f), (1.5f, 1f, Ease.OutBack))
        .Alpha(Buttons, (1.7f, 0f), (2f, 1f));

    /// <summary>Slow to darken, so that the player sees what caught them.</summary>
    public static Clip Defeat(string state) => new Clip(state, 2, Ease.OutQuad)
        .Alpha("Bg", (0.3f, 0f), (1.1f, 1f))
        .Alpha(Title, (0.2f, 0f), (0.9f, 1f))
        .Scale(Title, (0.2f, 1.3f), (1.2f, 1f))
        .Alpha(Verdict, (0.8f, 0f), (1.1f, 1f))
        .Alpha(Hero, (0.8f, 0f), (1.3f, 1f))
        .Alpha(Scores, (1.2f, 0f), (1.6f, 1f))
        .Alpha(Buttons, (1.7f, 0f), (2f, 1f));

    /// <summary>
    /// Half a second shorter than the others, with no tracks for the hero or the scores. The whole
    /// wrapper fades in instead.
    /// </summary>
    public static Clip BossStage(string state) => new Clip(state, 1.5f, Ease.OutQuad)
        .Alpha("Bg", (0f, 0f), (0.6f, 1f))
        .Alpha("Wrapper", (0.1f, 0f), (0.4f, 1f))
        .Scale(Title, (0.1f, 2.4f), (0.6f, 1f, Ease.OutBack))
        .Alpha(Verdict, (0.6f, 0f), (0.9f, 1f))
        .Alpha(Buttons, (1.2f, 0f), (1.5f, 1f));
}
