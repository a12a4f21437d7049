namespace Torvane0.Jump;

public readonly record struct JumpCameraTargetData(float DiffYToPlayer);

/// <summary>What the camera follows: the highest point of the run, so that the view only rises.</summary>
public sealed class JumpCameraTarget : Component
{
    public ReactiveProperty<JumpCameraTargetData> Data { get; } = new(new(DiffYToPlayer: 0.5f));

    protected override void OnStart() => Scene.Find<JumpPlayer>()?.Data
        .Subscribe(player => Node.Position = new Vector3(0, player.MaxReachY + Data.Value.DiffYToPlayer, 0)).AddTo(this);
}
