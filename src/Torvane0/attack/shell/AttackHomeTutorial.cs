namespace Torvane0.Outgame;

/// <summary>Makes its button show the attack mode's tutorial, with the battle paused meanwhile.</summary>
public sealed class AttackHomeTutorial : Component
{
    /// <summary>Only the pause is lifted afterwards: other flags may have changed while the popup was open.</summary>
    public static async Task ShowAsync(Func<bool> canPlayAfter, CancellationToken cancellationToken)
    {
        var flags = AttackFlagService.I.Data;
        flags.Value = flags.Value with { CanPlayGame = false };
        await TutorialType.AttackHome.ShowPopupAsync(true, null, cancellationToken);
        flags.OnNext(flags.Value with { CanPlayGame = canPlayAfter() });
    }

    protected override void OnStart() => GetComponent<Button>()!.OnClick.RefreshListenerWithSE(
        () => ShowAsync(() => Scene.Find<AttackHomeScreen>() is not null, Lifetime).Forget());
}
