/*
 * Shows a pet's name, level and experience bar above the offer of a video. Layout creates the
 * controls that Init fills, so Init needs an opened popup, and no handler is attached to the video
 * button here.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Shows the experience that a pet has after a match.</summary>
public sealed class PopupPetChance : BasePopup
{
    private Label _textName = null!;
    private PetGrowthView _growth = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupPet/PopupPetChance";

    public void Init(PetInfoEntity pet)
    {
        // Experience comes from the player's own row; the level and the bar's bounds are then
        // worked out from it by the pet's master entry.
        var exp = PlayerDatas.List<PlayerPetEntity>().Get(pet.id).Exp;
        _textName.Text = pet.Name;
        _growth.ShowPet(pet, pet.GetLv(exp));
        _growth.ShowGrowth($"LV {pet.GetLv(exp)}", pet.SliderValue(exp), pet.SliderMaxValue(exp));
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("ペット成長チャンス"),
        body: Column(
            _textName = Outlined(size: Theme.TextLarge),
            _growth = Node.Create<PetGrowthView>(),
            _Description = Paragraph("動画を見ると経験値がもらえるぞ")),
        buttons: [_NoButton = QuietButton(), _OkButton = VideoButton("動画視聴")]);
}
