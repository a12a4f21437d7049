namespace Torvane0.Attack.Main.Party;

/// <summary>What the owner of a grid adds to each thumbnail.</summary>
public sealed class AttackBlueThumbnailValidator
{
    public Func<AttackBlueDTO, bool>? CanPartyPowerUp { get; set; }

    /// <summary>The level before an enhancement, shown beside the new one.</summary>
    public Func<AttackBlueDTO, int>? GetBeforeLevel { get; set; }
}
