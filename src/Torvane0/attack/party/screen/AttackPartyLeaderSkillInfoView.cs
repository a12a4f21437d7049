namespace Torvane0.Attack.Main.Party;

/// <summary>What a monster does for the party when it leads.</summary>
public sealed class AttackPartyLeaderSkillInfoView : Component
{
    private Label _skillDescriptionText = null!;

    public void SetSkillDescription(string description) => _skillDescriptionText.Text = $"<color=\"yellow\">{description}</color>";

    protected override Node Layout() => Row(
        Chip("リーダースキル", Theme.Rim),
        _skillDescriptionText = Paragraph(size: Theme.TextSmall).Aligned(Anchor.Left).Growing()).Gap(8);
}
