namespace Torvane0.Outgame.Popup;

/// <summary>Hears when the attack mode has come into sight.</summary>
public interface IAttackLoadingNormalToAttackDelegate
{
    void HideAttackLoadingNormalToAttack();
}

/// <summary>The way into the attack mode.</summary>
public sealed class AttackLoadingNormalToAttack : AttackLoadingForTransition
{
    public IAttackLoadingNormalToAttackDelegate? Delegate { get; set; }

    protected override Node Layout() => Curtain("Prefabs/Attack/Backdrop", "Prefabs/Attack/Scenes/Horde", "ヴォルゲ進撃");

    protected override void Hide()
    {
        base.Hide();
        Delegate?.HideAttackLoadingNormalToAttack();
    }
}
