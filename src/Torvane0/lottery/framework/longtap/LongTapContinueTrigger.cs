namespace Fenmoor.Shared.UI.LongTap;

/// <summary>A trigger that carries the seconds for a <see cref="LongTapContinueValidate"/>.</summary>
public sealed class LongTapContinueTrigger(float delayInterval, float increaseInterval) : LongTapTrigger
{
    private readonly float _delayInterval = delayInterval;
    private readonly float _increaseInterval = increaseInterval;

    public float DelayInterval => _delayInterval;

    public float IncreaseInterval => _increaseInterval;
}
