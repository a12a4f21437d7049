namespace Torvane0.UI;

/// <summary>The listeners of a covered button, each told whether it could be used.</summary>
public sealed class ButtonCoveredOnClick
{
    public Action<bool>? OnClick { get; set; }

    /// <summary>Earlier callbacks stay.</summary>
    public void RefreshListenerWithSE(Action<bool> callback) => OnClick += callback;

    public void RemoveAllListeners() => OnClick = null;
}
