namespace Torvane0.Outgame.Popup;

/// <summary>A picture that covers the screen for a moment and then goes by itself.</summary>
public abstract partial class AttackLoading : BasePopup, IPopupAttack
{
    private const float Seconds = 1.5f;

    protected virtual void Show()
    {
    }

    protected virtual void Hide()
    {
    }

    protected override void OnStart()
    {
        base.OnStart();
        RunAsync().Forget();
    }

    private async Task RunAsync()
    {
        Show();
        await Wait.Seconds(Seconds, Lifetime);
        Hide();
        Node.Destroy();
    }
}
