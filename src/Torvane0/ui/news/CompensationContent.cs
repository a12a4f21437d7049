namespace Torvane0.Outgame.Popup;

/// <summary>One reward of a <see cref="PopupCompensation"/>.</summary>
[Prefab(PrefabsType.CompensationContent)]
public sealed class CompensationContent : Component
{
    private Label _name = null!;

    public void ApplyData(RewardType type, int[] parameters)
    {
        _name.Text = RewardSentenceUtil.GetRewardSentence(type, parameters, ": ");
        SetActive(_name.Text.Length > 0);
    }

    protected override Node Layout() => ListRow(Icon("Icons/Menu/Gift"), _name = Line().Growing());
}
