/*
 * Shows progress on the worn skin in one of two stages: copies towards the other colour, then
 * copies towards the evolution. Refresh looks up the worn skin, goes from it to the player's
 * original skin and its base, and fills the one bar that fits the stage. Layout must have run
 * first, since it creates the stars and bars that Refresh changes.
 */
namespace Torvane0.Outgame;

/// <summary>The worn skin's stars, and how many copies its other colour or its evolution still needs. A tap leads to the skins.</summary>
public sealed class SkinProgressView : Component
{
    private const int OrdinaryStars = 3;

    private Image[] _stars = [];
    private Image _specialStar = null!;
    private Label _textProgress = null!;
    private Slider _sliderNormal = null!;
    private Slider _sliderEvolve = null!;
    private Image _rainbowBg = null!;

    public void Refresh()
    {
        var skin = SkinService.GetSkin(PlayerDatas.PlayerEntity.SkinId);
        // Skins without another colour, and blue ones, have no plate at all.
        SetActive(skin.HasChangedSkin && !skin.IsBlue);
        if (!Node.Active)
            return;

        var owned = SkinService.GetOriginalPlayerSkin(skin.id);
        var baseSkin = SkinService.GetSkin(owned.SkinId);
        var isEvolving = SkinService.CanSkinChange(owned) && baseSkin.HasEvolveSkin;
        // The evolution counts only copies beyond the colour change. If the change takes 10, the
        // evolution 20 and the player owns 13, the result is 3 of 20.
        var (count, goal) = isEvolving
            ? (owned.Count - baseSkin.CountForSkinChange, baseSkin.CountForEvolve)
            : (owned.Count, baseSkin.CountForSkinChange);
        DisplayStars(skin.Rarity);
        _sliderNormal.SetActive(!isEvolving);
        _sliderEvolve.SetActive(isEvolving);
        // The limit is set before the value, so the new count is not measured against the last
        // skin's goal.
        var slider = isEvolving ? _sliderEvolve : _sliderNormal;
        (slider.MaxValue, slider.Value) = (goal, count);
        // Copies can exceed the goal, so 13 of 10 reads 10/10.
        _textProgress.Text = $"{Math.Min(count, goal)}/{goal}";
        _rainbowBg.SetActive(isEvolving && SkinService.CanEvolve(owned) && SkinService.IsUsingEvolvedSkin(baseSkin, owned));
    }

    protected override Node Layout()
    {
        _stars = [.. Enumerable.Range(0, OrdinaryStars).Select(_ => Icon("UI/Icons/Star", 32))];
        return Tappable(Pill(
                    _rainbowBg = Glow(Theme.Amber, 320).At(Anchor.Center).Hidden(),
                    Row([.. _stars.Select(star => star.Node), _specialStar = Icon("Icons/Menu/Crown", 44)]).Gap(0),
                    Layers(
                        _sliderNormal = Gauge().Wide(144),
                        _sliderEvolve = Gauge(Theme.Amber).Wide(144),
                        _textProgress = Outlined(size: Theme.TextSmall)))
                .Tall(Theme.TouchSize).Padded(Theme.Margin, 0).Gap(Theme.Gap))
            .With(new OutgameTransitionButton(OutgameScreenType.Skin));
    }

    private void DisplayStars(int rarity)
    {
        // Rarity 2 lights two stars and 3 lights three; 4 puts them all out and leaves only the
        // crown.
        foreach (var (i, star) in _stars.Index())
            star.SetActive(i < rarity && rarity <= OrdinaryStars);
        _specialStar.SetActive(rarity > OrdinaryStars);
    }
}
