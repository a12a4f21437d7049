using System.Collections.Concurrent;

namespace Torvane0.Core;

/// <summary>The overlay that covers the screen during a long operation.</summary>
[Template("Prefabs/SingletonManager/CommonLoading", BuiltIn = true)]
public sealed partial class CommonLoading : MWSingletonMonoBehaviour<CommonLoading>
{
    private readonly ConcurrentDictionary<object, bool> _works = [];
    private int _dialogs;

    /// <summary>Follows the last request at once, even when that was made on a worker.</summary>
    public bool IsShown => !_works.IsEmpty && _dialogs == 0;

    /// <summary>
    /// For the way to a room, which ends in a network handler: <see cref="HideAsync"/> ends it, and so does replacing the handlers.
    /// Any other work uses <see cref="WhileAsync(Func{Task})"/> or <see cref="Hold"/>.
    /// </summary>
    public Task ShowAsync(CancellationToken cancellationToken = default)
    {
        _works[this] = true;
        return RefreshAsync(cancellationToken);
    }

    /// <summary>Leaves it up for works that still run.</summary>
    public Task HideAsync(CancellationToken cancellationToken = default)
    {
        _works.TryRemove(this, out _);
        return RefreshAsync(cancellationToken);
    }

    /// <summary>Shows until disposed of.</summary>
    public IDisposable Hold()
    {
        var work = new object();
        _works[work] = true;
        RefreshAsync(CancellationToken.None).Forget();
        return Disposable.Create(() =>
        {
            _works.TryRemove(work, out _);
            this.IfAlive()?.RefreshAsync(CancellationToken.None).Forget();
        });
    }

    /// <summary>Shows for as long as the work lasts, however it ends.</summary>
    public async Task<T> WhileAsync<T>(Func<Task<T>> work)
    {
        using (Hold())
        {
            return await work();
        }
    }

    /// <inheritdoc cref="WhileAsync{T}"/>
    public async Task WhileAsync(Func<Task> work)
    {
        using (Hold())
        {
            await work();
        }
    }

    /// <summary>Stays away until a dialog that came up during the work has closed.</summary>
    public async Task GiveWayToAsync(SceneObject? dialog, CancellationToken cancellationToken = default)
    {
        _dialogs++;
        try
        {
            await RefreshAsync(cancellationToken);
            await Wait.While(() => dialog.IsAlive, cancellationToken);
        }
        finally
        {
            _dialogs--;
            this.IfAlive()?.RefreshAsync(CancellationToken.None).Forget();
        }
    }

    protected override void OnDisable()
    {
        if (_dialogs == 0)
            _works.Clear();
    }

    private async Task RefreshAsync(CancellationToken cancellationToken)
    {
        await MainThread.Switch(cancellationToken);
        SetActive(IsShown);
    }
}
