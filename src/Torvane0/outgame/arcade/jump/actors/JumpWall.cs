namespace Torvane0.Jump;

public readonly record struct JumpWallData(float SpawnPositionX);

public interface IJumpPlayerWallDelegate
{
    void TriggerEnter2D(JumpWallData data);
}

/// <summary>An edge of the course, beyond which the character comes in from the other side.</summary>
public sealed class JumpWall(float spawnPositionX) : Component, ITriggerListener
{
    public ReactiveProperty<JumpWallData> Data { get; } = new(new(spawnPositionX));

    public IJumpPlayerWallDelegate? Delegate { get; set; }

    public void OnTriggerEnter(Collider other) => Delegate?.TriggerEnter2D(Data.Value);

    public void OnTriggerStay(Collider other) => Delegate?.TriggerEnter2D(Data.Value);
}
