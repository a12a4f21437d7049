namespace Torvane0.Outgame;

/// <summary>Up to three stars, or the one great star of the rarities above.</summary>
public sealed class RarityStars(float size) : Component
{
    private const int FourRarityNumber = 4;
    private const int FourStarImageIndex = 3;

    public void Show(int rarity)
    {
        Node.Active = true;
        foreach (var (index, star) in Node.Children.Index())
            star.Active = rarity >= FourRarityNumber ? index == FourStarImageIndex : index < rarity;
    }

    protected override Node Layout() =>
        Row(Icon("Star", size), Icon("Star", size), Icon("Star", size), Icon("UI/Marks/GreatStar", size * 1.3f)).Gap(0).Snug().Tall(size);
}
