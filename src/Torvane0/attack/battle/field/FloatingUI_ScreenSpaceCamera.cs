namespace Torvane0.Outgame;

/// <summary>A piece of the screen that stays over a fighter, and goes when the fighter does.</summary>
public abstract class FloatingUI_ScreenSpaceCamera : Component
{
    public const string CanvasTag = "AttackCanvas";

    public Component? Target { get; set; }

    /// <summary>From the target, in world units.</summary>
    public Vector3 Offset { get; set; }

    public bool IsInited => Target.IsAlive;

    /// <summary>None when no battle is on the screen.</summary>
    public static T? Create<T>(PrefabsType template, Component target, Vector3 offset) where T : FloatingUI_ScreenSpaceCamera
    {
        if (Scene.FindByTag(CanvasTag) is not [.., var canvas] || template.InstantiateThis<T>(canvas) is not { } floating)
            return null;

        (floating.Target, floating.Offset) = (target, offset);
        floating.RefreshPosition();

        // A hidden piece has no frames in which to notice.
        target.Lifetime.Register(() => floating.IfAlive()?.Node.Destroy()).AddTo(floating);
        return floating;
    }

    protected override void OnLateUpdate()
    {
        if (IsInited)
            RefreshPosition();
        else
            Node.Destroy();
    }

    private void RefreshPosition()
    {
        if (Camera.Main is { } camera && Target.IsAlive)
            Node.Position = camera.WorldToScreen(Target.Node.Position + Offset) with { Z = 0 };
    }
}
