/*
 * Shows the player's current skin under a virus mark after an infection. Layout creates the
 * picture and the heading empty, and Init fills them, so the opener has to call Init once the
 * popup exists.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Tells the player that they carry the virus home.</summary>
public sealed class PopupInfection2 : BasePopup
{
    private Image _skinImage = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupInfection/PopupInfection2";

    public void Init()
    {
        // Reads the skin that is set at this moment; a later change does not reach an open popup.
        _skinImage.SetTextureByPath(SkinService.ThumbnailPath(SkinService.GetSkin(PlayerDatas.PlayerEntity.SkinId)));
        _Title.Text = MasterDatas.GetWord("remind_blue_infection_title", "ヴォルゲウイルス感染");
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Box(504, 220,
                Glow(Theme.Flame.WithAlpha(0.7f), 340),
                _skinImage = Picture(null, 180, 200).At(Anchor.Center),
                Icon("Icons/Reward/Virus", 80).At(Anchor.Center, 110, 56).With(new Animator(Motion.Pulse))),
            _Description = Paragraph("次のサバイバルはヴォルゲの姿に！\n人間をたくさん倒そう")),
        buttons: [_NoButton = PrimaryButton()]);
}
