namespace Torvane0.Outgame.Popup;

/// <summary>The way back to the fairground.</summary>
public sealed class AttackLoadingAttackToNormal : AttackLoadingForTransition
{
    protected override Node Layout() => Curtain("Backgrounds/Menu", "Prefabs/Attack/Scenes/Explorers", "ホームへ");
}
