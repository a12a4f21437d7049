namespace Torvane0.Ingame;

/// <summary>A blast whose first event falls while it hides what is beneath.</summary>
[Prefab(PrefabsType, BuiltIn = true)]
public sealed class ExplosionEffect : BaseEffectOnChara
{
    public const PrefabsType PrefabsType = PrefabsType.GifImageExplosion;

    protected override Node Layout() => Box(0, 0, Icon(ResourcesData.GimmickPath + "gimmick_blast", 200).Named("Blast").At(Anchor.Center))
        .With(new Animator(new Clip(State, 0.6f, Ease.OutQuad)
            .Scale("Blast", (0f, 0.2f), (0.2f, 1f), (0.6f, 1.2f))
            .Alpha("Blast", (0f, 1f), (0.35f, 1f), (0.6f, 0f))
            .Event(0.2f, AnimationEvent0)));
}
