namespace Torvane0.Outgame;

/// <summary>The speaker on a skin's details, which plays its voice and springs back.</summary>
public static class SkinVoiceToggle
{
    public static Toggle Create() =>
        ToggleOf(Icon("Icons/Menu/Sound", Theme.TouchSize), _ => { }).Named("Voice").At(Anchor.TopLeft, 8).Hidden();

    /// <summary>An empty voice hides the toggle.</summary>
    public static void OfferVoice(this Toggle toggle, string voice)
    {
        toggle.SetActive(voice != "");
        toggle.OnValueChanged.RefreshListenerWithSE(isOn =>
        {
            if (!isOn)
                return;

            GAM.I?.PlaySeAsync(voice).Forget();
            toggle.IsOn = false;
        });
    }
}
