/*
 * Copies one unit's figures into the level gauge, the attack line and the leader skill line. The
 * values come ready from the DTO, and SetUp overwrites all three, so calling it again with a fresh
 * DTO brings the view up to date after an enhancement.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>A monster's share of the attack power, its level and its leader skill.</summary>
public sealed class AttackBlueUnitInfoView : Component
{
    private Label _attackValueText = null!;
    private AttackBlueLevelProgressView _levelProgressView = null!;
    private AttackPartyLeaderSkillInfoView _leaderSkillInfoView = null!;

    public void SetUp(AttackBlueDTO dto)
    {
        _attackValueText.Text = $"+{dto.AttackRateValue.ToReadableString()}%".Yellow();
        // This gauge is made with hasExpText, so the copy count is visible here.
        _levelProgressView.SetUp(dto.CurrentLevel, dto.CurrentLevelExp, dto.CurrentLevelMaxExp, dto.CurrentLevelProgress, dto.IsMaxLevel);
        _leaderSkillInfoView.SetSkillDescription(dto.LeaderSkillDatas.Description);
    }

    protected override Node Layout() => Well(
        _levelProgressView = Node.Create(new AttackBlueLevelProgressView(hasExpText: true)),
        Row(Icon("Icons/Mode/Gati", 36), Line("攻撃力"), Spring(), _attackValueText = Outlined(size: Theme.TextLarge)).Gap(8),
        Divider(),
        _leaderSkillInfoView = Node.Create<AttackPartyLeaderSkillInfoView>());
}
