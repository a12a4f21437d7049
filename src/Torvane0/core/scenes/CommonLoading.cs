namespace Torvane0.Core;

/// <summary>The overlay that covers the screen during a long operation.</summary>
[Template("Prefabs/SingletonManager/CommonLoading", BuiltIn = true)]
public sealed partial class CommonLoading : MWSingletonMonoBehaviour<CommonLoading>
{
    /// <summary>Follows the last request at once, even when that was made on a worker.</summary>
    public bool IsShown { get; private set; }

    public Task ShowAsync(CancellationToken cancellationToken = default) => SetShownAsync(true, cancellationToken);

    public Task HideAsync(CancellationToken cancellationToken = default) => SetShownAsync(false, cancellationToken);

    /// <summary>Shows for as long as the work lasts, however it ends.</summary>
    public async Task<T> WhileAsync<T>(Func<Task<T>> work)
    {
        ShowAsync().Forget();
        try
        {
            return await work();
        }
        finally
        {
            this.IfAlive()?.HideAsync().Forget();
        }
    }

    protected override void OnDisable() => IsShown = false;

    private async Task SetShownAsync(bool isShown, CancellationToken cancellationToken)
    {
        IsShown = isShown;
        await MainThread.Switch(cancellationToken);
        SetActive(isShown);
    }
}
