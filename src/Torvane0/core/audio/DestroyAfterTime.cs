namespace Torvane0.Audio;

/// <summary>Removes its node after twenty seconds, so that no forgotten sound lives on.</summary>
public sealed class DestroyAfterTime : Component
{
    private const int Seconds = 20;

    protected override void OnStart()
    {
        Node.Name += $"(Destroy after {Seconds}s)";
        Observable.Timer(TimeSpan.FromSeconds(Seconds)).Subscribe(_ => Node.Destroy()).AddTo(this);
    }
}
