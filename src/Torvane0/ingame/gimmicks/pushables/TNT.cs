/*
 * Adds a fuse to the pushable statue. State runs from Default through CountingDown to Finished and
 * never back: Light starts the fuse, OnUpdate drains it and Explode ends it. A lit barrel can
 * still be pushed, so the burst is centred on its cell at that moment.
 */
namespace Torvane0.Ingame.Gimmick;

public enum TNTState { Default, CountingDown, Finished }

/// <summary>A barrel that its first push lights. It bursts the cells round wherever it then stands.</summary>
[Prefab(PrefabsType.gimmick_tnt, BuiltIn = true)]
public sealed class TNT : PushableObject
{
    private BaseAnimator _baseAnimator = null!;

    public TNTState State { get; private set; }
    public float RemainTime { get; private set; }

    protected override Node Layout() => new("", GimmickArt.Upright("gimmick_tnt").With(Clips()).With(_baseAnimator = new BaseAnimator()));

    protected override void OnCreate()
    {
        base.OnCreate();
        RemainTime = MasterDatas.GetParam("tnt_life_time", 10);
        // Added to the base's handler, not put in its place, so the push runs first. A push
        // refused by a wall still lights the barrel.
        OnCompleteCB += _ => Light();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Explode leaves CountingDown, so it runs only once.
        if (State == TNTState.CountingDown && (RemainTime -= Time.Delta) < 0)
            Explode();
    }

    /// <summary>
    /// The base would load the statue's picture here; the barrel's clips supply its own.
    /// </summary>
    protected override Task RefreshTexture(CancellationToken cancellationToken) => Task.CompletedTask;

    private static Animator Clips() => new(
        new Clip("wait", 1).Frames("", GimmickArt.Load("gimmick_tnt")),
        new Clip("ready", 0.4f, Ease.InOutSine).Frames("", GimmickArt.Load("gimmick_tnt_lit"))
            .Scale("", 1, 1.08f, 1).Tint("", Color.White, Color.Lerp(Color.White, Theme.Rose, 0.6f), Color.White).Looping(),
        new Clip("exit", 0.5f, Ease.OutQuad).Frames("", GimmickArt.Load("gimmick_blast"))
            .Scale("", 0.5f, 1.3f).Tint("", (0f, Color.White), (0.3f, Color.White), (0.5f, Color.White.WithAlpha(0))));

    private void Light()
    {
        // Later pushes neither restart the fuse nor add a second timer.
        if (State != TNTState.Default)
            return;

        State = TNTState.CountingDown;
        if (CanvasController.Instance is { IsAlive: true } canvas)
            PrefabsType.TNT_Timer.InstantiateThis<TntFloatingTimer>(canvas.CharaUICanvas)?.Target = this;
        _baseAnimator.PlayWithoutCoroutine("ready");
    }

    private void Explode()
    {
        State = TNTState.Finished;
        Field?.Burst(CurGrid.GenerateAroundCells());
        GimmickArt.PlaySe("se_tnt_bomb");
        // The node stays until the exit clip is over, so that the blast can be seen.
        _baseAnimator.Play("exit", () =>
        {
            Field?.TNTs.Remove(this);
            Node.Destroy();
        });
    }
}
