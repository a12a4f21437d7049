namespace Torvane0.UI;

/// <summary>A bar of buttons above the footer that belongs to one kind of screen.</summary>
public abstract class OutgameCommonFooterOptionUI(OutgameCommonFooterOptionUIType type) : Component
{
    public OutgameCommonFooterOptionUIType Type => type;

    public virtual void Refresh(OutgameCommonFooterOptionUIType current) => SetActive(current == Type);
}
