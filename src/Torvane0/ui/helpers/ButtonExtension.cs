namespace Torvane0.Extension.Buttons;

/// <summary>Wires a button together with the tap sound. Wiring it again replaces the earlier action.</summary>
public static class ButtonExtension
{
    public static void RefreshListenerWithSE(this UiEvent onClick, Action? onAfterCb)
    {
        onClick.RemoveAllListeners();
        onClick.AddListener(PlayTapSound);
        onClick.AddListener(() => onAfterCb?.Invoke());
    }

    /// <summary>The sound follows the function, and only when that answers true.</summary>
    public static void RefreshListenerWithSEAsync(this UiEvent onClick, Func<Task<bool>> onAfterAsyncCb)
    {
        onClick.RemoveAllListeners();
        onClick.AddListener(() => RunAsync().Forget());

        async Task RunAsync()
        {
            if (await onAfterAsyncCb())
                PlayTapSound();
        }
    }

    public static void SetInteractable(this Button button, bool isOn) => button.Interactable = isOn;

    public static void PlayTapSound() => GAM.I?.PlayButtonSeAsync().Forget();
}
