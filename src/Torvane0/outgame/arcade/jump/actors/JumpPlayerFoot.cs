namespace Torvane0.Jump;

public readonly record struct JumpPlayerFootData(bool IsOn, Collider? Other);

/// <summary>A sensor that publishes what it touches; with a tag, only things of that tag.</summary>
public sealed class JumpPlayerFoot(string? sensedTag = null) : Component, ITriggerListener
{
    public ReactiveProperty<JumpPlayerFootData> Data { get; } = new();

    public void OnTriggerEnter(Collider other) => Publish(other, new(true, other));

    public void OnTriggerStay(Collider other) => Publish(other, new(true, other));

    public void OnTriggerExit(Collider other) => Publish(other, new(false, null));

    private void Publish(Collider other, JumpPlayerFootData data)
    {
        if (sensedTag is null || other.Tag == sensedTag)
            Data.Value = data;
    }
}
