/*
 * Shows how far the current skin is from its change or evolution. The panel is hidden for an
 * unchanged or blue skin, and the rest is then skipped. The stars follow the current skin, while
 * counts and goals come from the owned original behind it.
 */
namespace Torvane0.Outgame;

partial class HomeScreen
{
    private void RefreshSkinInfos()
    {
        var info = _skinInfoComponents;
        var currentSkin = SkinService.GetSkin(Player.SkinId);
        info.SetActive(currentSkin.HasChangedSkin && !currentSkin.IsBlue);
        if (!info.Node.Active)
            return;

        var owned = SkinService.GetOriginalPlayerSkin(currentSkin.id);
        var baseSkin = SkinService.GetSkin(owned.SkinId);
        var canChange = SkinService.CanSkinChange(owned);
        var isEvolving = canChange && baseSkin.HasEvolveSkin;
        var canEvolve = isEvolving && SkinService.CanEvolve(owned);
        DisplayStars(currentSkin.Rarity);
        info.SliderNormal.SetActive(!canChange);
        info.SliderMax.SetActive(canChange);
        info.SliderEvolve.SetActive(isEvolving);
        info.SliderMaxFade.SetActive(isEvolving && !canEvolve);
        info.RainbowBg.SetActive(canEvolve && SkinService.IsUsingEvolvedSkin(baseSkin, owned));

        // Evolving counts only the copies beyond the change: with 17 owned, 10 for the change and
        // 20 to evolve, the text reads 7/20.
        var (slider, skinCount, goal) = isEvolving
            ? (info.SliderEvolve, owned.Count - baseSkin.CountForSkinChange, baseSkin.CountForEvolve)
            : (info.SliderNormal, owned.Count, baseSkin.CountForSkinChange);
        (slider.MaxValue, slider.Value) = (goal, skinCount);
        info.TextProgress.Text = $"{Math.Min(skinCount, goal)}/{goal}";
    }

    private void DisplayStars(int rarity)
    {
        // Up to OrdinaryStars the first stars are lit, so rarity 2 lights indexes 0 and 1; above
        // it only the star at index OrdinaryStars is lit.
        foreach (var (i, star) in _skinInfoComponents.StarParent.Children.Index())
            star.Active = rarity > SkinInfoComponents.OrdinaryStars ? i == SkinInfoComponents.OrdinaryStars : i < rarity;
    }
}
