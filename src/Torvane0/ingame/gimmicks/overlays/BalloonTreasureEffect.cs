/*
 * Builds a balloon and a box inside one "Load" group and animates them for 2.6 seconds. The group
 * sways down until Landing, and then the balloon rises alone while everything fades. Clip events
 * at 0 and at Landing reach the owner through the callbacks of BaseEffectOnChara.
 */
namespace Torvane0.Ingame;

/// <summary>A balloon that brings a virus box down. Its second event is the landing.</summary>
[Prefab(PrefabsType, BuiltIn = true)]
public sealed class BalloonTreasureEffect : BaseEffectOnChara
{
    public const PrefabsType PrefabsType = PrefabsType.GifImageBalloon;

    /// <summary>
    /// Seconds into the clip. The descent, the sway, the balloon's release and the second event
    /// share it, so they stay in step.
    /// </summary>
    private const float Landing = 2;

    protected override Node Layout() => Box(0, 0, Box(0, 0,
            Picture("UI/Gimmick/Balloon", 64, 104).Named("Balloon").At(Anchor.Center, 0, 72),
            Icon(ResourcesData.GimmickPath + "gimmick_virus_box", 76).Named("Box").At(Anchor.Center, 0, 4)).Named("Load").At(Anchor.Center))
        .With(new Animator(new Clip(State, 2.6f, Ease.InOutSine)
            .MoveY("Load", (0f, 420f), (Landing, 0f))
            .Angle("Load", (0f, 8f), (0.7f, -8f), (1.4f, 5f), (Landing, 0f))
            .Alpha("Load", (0f, 0f), (0.3f, 1f), (Landing + 0.2f, 1f), (2.6f, 0f))
            .MoveY("Load/Balloon", (Landing, 0f), (2.6f, 140f))
            .Event(0, AnimationEvent0)
            .Event(Landing, AnimationEvent1)));
}
