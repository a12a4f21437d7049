namespace Torvane0.Outgame;

/// <summary>A button of the result screen that shows in some states of an all-you-can-draw play. It runs one tap at a time.</summary>
public abstract class InfiniteResultButton(Tone tone, string text) : BaseRefresher
{
    protected Button _button = null!;

    private Task _tap = Task.CompletedTask;

    protected abstract bool IsShown { get; }

    public override void Refresh() => SetActive(IsShown);

    protected abstract Task TapAsync(CancellationToken cancellationToken);

    protected override Node Layout() => _button = TextButton(tone, text).Wide(280);

    protected override void OnCreate() => _button.OnClick.RefreshListenerWithSE(() =>
    {
        if (IsShown && _tap.IsCompleted)
            (_tap = TapAsync(Lifetime)).Forget();
    });

    protected Task SwitchTo(GachaResultMode mode)
    {
        InfiniteGacha.Mode = mode;
        GetComponentInParent<GachaResultScreen>()?.Refresh();
        return Task.CompletedTask;
    }
}
