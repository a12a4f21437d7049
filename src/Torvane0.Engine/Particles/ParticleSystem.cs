namespace Torvane0.Engine;

/// <summary>Plays an <see cref="Engine.Emitter"/> from each activation, and destroys its node once the last particle has gone.</summary>
public sealed partial class ParticleSystem : Renderer
{
    private readonly Queue<Particle> _particles = new();
    private double _clock;
    private float _roundTime;
    private float _owed;
    private int _seed;

    public Emitter Emitter { get; set; } = new();

    /// <summary>Tints every particle.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Switch it off for an effect that is played again, or that is one part of a larger one.</summary>
    public bool RemovesItself { get; set; } = true;
    public bool IsEmitting { get; private set; }
    public int Count => _particles.Count(particle => particle.Death > _clock);

    public void Play() => (IsEmitting, _roundTime, _owed) = (true, 0, 0);

    protected override void OnEnable()
    {
        base.OnEnable();
        _particles.Clear();
        Play();
    }

    protected override void OnLateUpdate()
    {
        if (Time.Delta == 0)
            return;
        _clock += Time.Delta;
        while (_particles.TryPeek(out var oldest) && oldest.Death <= _clock)
            _particles.Dequeue();
        if (IsEmitting)
            Emit();
        else if (RemovesItself && _particles.Count == 0)
            Node.Destroy();
    }

    private void Emit()
    {
        _owed += Emitter.Rate * Time.Delta + (_roundTime == 0 ? Emitter.Burst : 0);
        for (; _owed >= 1; _owed--)
        {
            // Seeded by count and not from the game's random source, so that adding an effect never changes how a match goes.
            int seed = Sequence * 7919 + _seed++;
            _particles.Enqueue(new Particle(seed, _clock, Emitter.Lifetime.At(Noise.Hash(seed, (int)Trait.Lifetime)), Node.Position));
        }

        _roundTime += Time.Delta;
        if (_roundTime >= Emitter.Duration)
            (_roundTime, IsEmitting) = (0, Emitter.Loops);
    }

    private enum Trait { Lifetime, X, Y, Radius, Direction, Speed, Size, Angle, Spin, Color }

    /// <summary>All else follows from the seed and the age, so a particle costs nothing until it is drawn.</summary>
    private readonly record struct Particle(int Seed, double Birth, float Lifetime, Vector3 Origin)
    {
        public double Death => Birth + Lifetime;

        public float Roll(Trait trait) => Noise.Hash(Seed, (int)trait);
    }
}
