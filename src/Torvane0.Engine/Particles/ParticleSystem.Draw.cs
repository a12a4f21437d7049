/*
 * Draws the live particles by recomputing each one from its seed and age, so nothing is written
 * back between frames. Draw finds the position through OffsetOf, then the size and axes, and
 * lastly the tint through ColorOf. A trait rolls the same value on every frame, which keeps a
 * particle's path and look steady.
 */
namespace Torvane0.Engine;

partial class ParticleSystem
{
    private static readonly Sprite SoftDot = CreateSoftDot();

    public override void Draw(DrawList list)
    {
        var sprite = Emitter.Sprite ?? SoftDot;
        var transform = list.Transform;
        float scale = Vector3.TransformNormal(Vector3.UnitX, transform).Length();
        // With a view, the quads are spanned by its right and up and so face it; otherwise they
        // lie in the XY plane.
        var (right, up) = list.View is { } facing ? (facing.Right, facing.Up) : (Vector3.UnitX, Vector3.UnitY);
        foreach (var particle in _particles)
        {
            float age = (float)(_clock - particle.Birth);
            float life = age / particle.Lifetime;
            // The queue is only trimmed from its front, so a short-lived particle can be dead
            // while an older one still holds it there.
            if (life >= 1)
                continue;
            var heading = UnitVector(Emitter.Direction.At(particle.Roll(Trait.Direction)));
            var origin = Emitter.LeavesTrail ? particle.Origin : transform.Translation;
            var center = origin + Vector3.TransformNormal(OffsetOf(particle, heading, age).WithZ(0), transform);
            float width = Emitter.Size.At(particle.Roll(Trait.Size)) * Maths.Lerp(1, Emitter.EndScale, life) * scale;
            // Without a view the comparison is with null, so nothing is culled.
            if (list.View?.Sees(center, width * MathF.Max(Emitter.Stretch, 1)) == false)
                continue;

            // A stretched particle keeps its birth heading, even when gravity bends its path.
            var axis = Emitter.Stretch > 0
                ? Vector3.TransformNormal(heading.WithZ(0), transform).XY.Normalized
                : UnitVector(Emitter.Angle.At(particle.Roll(Trait.Angle)) + Emitter.Spin.At(particle.Roll(Trait.Spin)) * age);
            var along = (right * axis.X + up * axis.Y) * width * (Emitter.Stretch > 0 ? Emitter.Stretch : 1);
            // A quarter turn anticlockwise from along, scaled by the sprite's proportions so that
            // it is not distorted.
            var across = (up * axis.X - right * axis.Y) * width * sprite.Size.Y / sprite.Size.X;
            var color = ColorOf(particle, life);
            list.Parallelogram(sprite.Texture, center - (along + across) / 2, along, across, sprite.Uv, color, Emitter.Shading);
        }
    }

    private static Vector2 UnitVector(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Maths.DegreesToRadians);
        return new Vector2(cos, sin);
    }

    private static Sprite CreateSoftDot()
    {
        const int Side = 64;
        var texture = new Texture("Soft dot", Side, Side) { Mipmaps = true };
        for (int y = 0; y < Side; y++)
        {
            for (int x = 0; x < Side; x++)
            {
                // Pixel centres are mapped to -1 to 1; the factor 1.2 keeps the inner sixth of the
                // radius fully opaque.
                float fromCenter = (new Vector2(x + 0.5f, y + 0.5f) / Side * 2 - Vector2.One).Length();
                texture.SetPixel(x, y, Color.White.WithAlpha(Noise.Ease(Maths.Clamp01((1 - fromCenter) * 1.2f))));
            }
        }
        return Sprite.Whole(texture);
    }

    private Vector2 OffsetOf(Particle particle, Vector2 heading, float age)
    {
        var inArea = new Vector2(particle.Roll(Trait.X) - 0.5f, particle.Roll(Trait.Y) - 0.5f) * Emitter.Area;
        // The integral of a speed that decays exponentially: with drag 1, one second carries a
        // particle as far as 0.63 seconds at full speed. Zero drag needs its own case to avoid
        // dividing by zero.
        float flightTime = Emitter.Drag > 0 ? (1 - MathF.Exp(-Emitter.Drag * age)) / Emitter.Drag : age;
        float distance = Emitter.Radius.At(particle.Roll(Trait.Radius)) + Emitter.Speed.At(particle.Roll(Trait.Speed)) * flightTime;
        return inArea + heading * distance + Emitter.Gravity * (age * age / 2);
    }

    private Color ColorOf(Particle particle, float life)
    {
        // A roll stays below 1, so the index stays below the count, but the list must hold at
        // least one colour.
        var first = Emitter.Colors[(int)(particle.Roll(Trait.Color) * Emitter.Colors.Count)];
        var color = Color.Lerp(first, Emitter.EndColor ?? first, life) * Color;
        float fadeIn = life < Emitter.FadeIn ? life / Emitter.FadeIn : 1;
        float fadeOut = 1 - life < Emitter.FadeOut ? (1 - life) / Emitter.FadeOut : 1;
        return color.WithAlpha(color.A * fadeIn * fadeOut);
    }
}
