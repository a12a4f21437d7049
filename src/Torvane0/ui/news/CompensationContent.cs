/*
 * Builds a row of thumbnail and sentence, which ApplyData fills from a reward's type and
 * parameters; Layout must have run first, since it sets both fields.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>One reward of a <see cref="PopupCompensation"/>.</summary>
[Prefab(PrefabsType.CompensationContent)]
public sealed class CompensationContent : Component
{
    private RewardThumbnail _thumbnail = null!;
    private Label _name = null!;

    public void ApplyData(RewardType type, int[] parameters)
    {
        _name.Text = RewardSentenceUtil.GetRewardSentence(type, parameters, ": ");
        _thumbnail.InitWithMode(type, parameters.FirstOrDefault(), RewardThumbMode.OthersWithoutCount);
        // A reward that yields no sentence hides its whole row.
        SetActive(_name.Text.Length > 0);
    }

    protected override Node Layout() => ListRow((_thumbnail = Node.Create<RewardThumbnail>()).Untappable().Sized(64), _name = Line().Growing());
}
