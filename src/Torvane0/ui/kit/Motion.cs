namespace Torvane0.UI;

/// <summary>The clips that the kit shares. Give one to anything: <c>.With(new Animator(Motion.Bob))</c>.</summary>
public static class Motion
{
    /// <summary>Fades a popup in and springs its "Wrapper" open.</summary>
    public static readonly Clip PopupShow = new Clip(BasePopup.ShowStateName, 0.18f, Ease.OutQuad)
        .Alpha("", 0, 1)
        .Scale("Wrapper", (0f, 0.85f), (0.18f, 1f, Ease.OutBack));

    public static readonly Clip PopupHide = new Clip(BasePopup.HideStateName, 0.12f, Ease.InQuad)
        .Alpha("", 1, 0)
        .Scale("Wrapper", 1, 0.92f);

    public static readonly Clip FadeIn = new Clip("FadeIn", 0.18f, Ease.OutQuad).Alpha("", 0, 1);
    public static readonly Clip Pulse = new Clip("Pulse", 1.2f, Ease.InOutSine).Scale("", 1, 1.14f, 1).Looping();

    /// <summary>Only for a node that no row or column places.</summary>
    public static readonly Clip Bob = new Clip("Bob", 2.4f, Ease.InOutSine).MoveY("", 0, 10, 0).Looping();

    public static readonly Clip Turn = new Clip("Turn", 24).Angle("", 0, -360).Looping();
    public static readonly Clip Spin = new Clip("Spin", 1.1f).Angle("", 0, -360).Looping();

    public static Clip Twinkle(float seconds) => new Clip("Twinkle", seconds, Ease.InOutSine).Scale("", 0.2f, 1, 0.2f).Looping();

    /// <summary>One frame of easing towards a target, ending exactly on it.</summary>
    public static float Approach(float from, float to, float share = 0.35f) =>
        Math.Abs(to - from) < 0.002f ? to : float.Lerp(from, to, share);
}
