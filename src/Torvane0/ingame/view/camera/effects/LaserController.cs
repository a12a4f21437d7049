namespace Torvane0.Ingame;

/// <summary>A beam of particles along its node's forward direction, which ends in a hit effect at the first collider.</summary>
public class LaserController : Component
{
    private float _lengthScale;

    /// <summary>In tenths of a world unit, at size 1.</summary>
    public float Length { get; set; } = 500;

    public float Width { get; set; } = 0.1f;
    public float OvarAll_Size { get; set; } = 1;

    /// <summary>Made anew in every frame with a hit, so it has to remove itself.</summary>
    public Template? HitEffect { get; init; }

    public ParticleSystem? LaserAdd { get; init; }
    public ParticleSystem? LaserAlpha { get; init; }
    public Node? ScaleController { get; init; }

    protected Vector2 Forward => Vector3.TransformNormal(Vector3.UnitZ, Node.LocalToWorld).XY;

    protected virtual RayHit? Cast() => Physics.Raycast(Node.Position.XY, Forward);

    protected override void OnUpdate()
    {
        ScaleController?.LocalScale = new Vector3(OvarAll_Size);
        if (Cast() is not { } hit || hit.Distance > Length / 10 * OvarAll_Size)
        {
            Stretch(Length / Width / 10);
            return;
        }

        Stretch(hit.Distance / Width / OvarAll_Size);
        if (HitEffect?.Instantiate() is { } effect)
            (effect.Position, effect.LocalScale) = (hit.Point.WithZ(0), new Vector3(OvarAll_Size));
    }

    private void Stretch(float lengthScale)
    {
        if (lengthScale == _lengthScale)
            return;

        _lengthScale = lengthScale;
        LaserAdd?.Emitter = LaserAdd.Emitter with { Size = Width, Stretch = lengthScale };
        LaserAlpha?.Emitter = LaserAlpha.Emitter with { Size = Width, Stretch = lengthScale };
    }
}
