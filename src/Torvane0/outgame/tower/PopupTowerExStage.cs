/*
 * Offers a fight with a floor's hidden boss, with a glow behind the banner; Init may replace the
 * picture that Layout starts with.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Offers the hidden boss of a tower floor.</summary>
public sealed class PopupTowerExStage : BasePopup
{
    private Image _banner = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupTower/PopupTowerExStage";

    public void Init(int exBossBannerId)
    {
        // An id of zero or less keeps the monster icon from Layout; 3 would load
        // Textures/Outgame/Tower/TowerEx3.
        if (exBossBannerId > 0)
            _banner.SetTextureByPath($"Textures/Outgame/Tower/TowerEx{exBossBannerId}");
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("隠しボス出現！"),
        body: Column(
            Box(504, 200, Glow(Theme.Flame.WithAlpha(0.6f), 320), _banner = Picture("Icons/Menu/Monster", 504, 200).At(Anchor.Center)),
            _Description = Paragraph("隠された階への扉が開いた。\n勝てば限定スキンが手に入ります")),
        buttons: [_NoButton = QuietButton("やめる"), _OkButton = PrimaryButton("挑戦する")]);
}
