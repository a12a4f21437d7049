namespace Torvane0.Ingame;

/// <summary>Destroys its node once a particle effect has played out.</summary>
public sealed class EffectDisposable(ParticleSystem particle) : Component
{
    public Action? AfterEvent { get; set; }

    protected override void OnStart()
    {
        particle.RemovesItself = false;
        After(particle.Emitter.Duration + particle.Emitter.Lifetime.Max, () =>
        {
            AfterEvent?.Invoke();
            Node.Destroy();
        });
    }
}
