namespace Torvane0.Database.Service;

/// <summary>The pass that skips the attack mode's adverts.</summary>
public sealed partial class AttackAdSkipService : MWSingletonMonoBehaviour<AttackAdSkipService>
{
    // TODO(rewards): handle ApplyAttackAdSkip and publish the stored end time
    public Task InitAsync(CancellationToken cancellationToken = default) => Task.CompletedTask;
}
