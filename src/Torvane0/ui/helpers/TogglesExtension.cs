namespace Torvane0.Extension.Toggles;

/// <summary>Wires a toggle together with the tap sound, which only turning it on plays.</summary>
public static class TogglesExtension
{
    public static void RefreshListenerWithSE(this UiEvent<bool> onValueChanged, Action<bool> onAfterCb)
    {
        onValueChanged.RemoveAllListeners();
        onValueChanged.AddListener(isOn =>
        {
            if (isOn)
                ButtonExtension.PlayTapSound();
        });
        onValueChanged.AddListener(onAfterCb);
    }
}
