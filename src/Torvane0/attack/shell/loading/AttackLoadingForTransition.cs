namespace Torvane0.Outgame.Popup;

/// <summary>Covers a change of mode, and holds the battle meanwhile.</summary>
public abstract class AttackLoadingForTransition : AttackLoading
{
    private static ReactiveProperty<AttackFlagData> Flags => AttackFlagService.I.Data;

    protected override void Show() => Flags.Value = Flags.Value with { CanPlayGame = false };

    protected override void Hide() => Flags.Value = Flags.Value with { CanPlayGame = Flags.Value.IsNow };
}
