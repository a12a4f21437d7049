/*
 * Builds one Body sprite with two looping clips, then picks the picture by the current map's
 * suffix and plays Stop. A task started in OnCreate waits for the count-down and switches to Walk.
 * Layout must have run before OnCreate, since it creates the animator.
 */
namespace Torvane0.Ingame;

/// <summary>The giant of a boss stage. It rides at the top of the view, and starts to walk when the count-down ends.</summary>
[Prefab(PrefabsType.chara_senjukannon)]
public sealed class BossChara : Component
{
    private const string Stop = "Stop";
    private const string Walk = "Walk";
    private const int AboveTheWalls = 20000;

    private readonly SpriteRenderer _body = new() { SortingOrder = AboveTheWalls };
    private Animator _animator = null!;

    /// <summary>
    /// Each clip ends on the values it began with, so the loop does not jump. Walk takes 1.2 s,
    /// with one dip in Y during each swing between -2 and 2 degrees.
    /// </summary>
    protected override Node Layout() => new Node("", new Node("Body").With(_body)).With(_animator = new Animator(
        new Clip(Stop, ease: Ease.InOutSine).Scale("Body", (0, 1), (1, 1.03f), (2, 1)).Looping(),
        new Clip(Walk, ease: Ease.InOutSine)
            .MoveY("Body", (0, 0), (0.3f, -0.25f), (0.6f, 0), (0.9f, -0.25f), (1.2f, 0))
            .Angle("Body", (0, -2), (0.6f, 2), (1.2f, -2))
            .Looping()));

    protected override void OnCreate()
    {
        var suffix = IngameService.CurMapEntity.BossResourceSuffix();
        _body.Sprite = MWResourceLoad.Load<Sprite>($"{ResourcesData.PathTextures}Ingame/ExStage/senjukannon{suffix}_sprite");
        _animator.Play(Stop);
        WalkAfterCountDown().Forget();
    }

    private async Task WalkAfterCountDown()
    {
        await Wait.Until(() => IngameService.HasCompletedCountDown, Lifetime);
        _animator.Play(Walk);
    }
}
