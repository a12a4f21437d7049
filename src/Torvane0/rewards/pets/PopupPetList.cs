/*
 * Builds a pet's card and fills it from the player's row of that pet, or from a temporary row when
 * the card is a preview. Layout creates the controls and Init writes to them, so Init needs an
 * opened popup. BindFavorite ties the check box to the row that Init has read, so that a press
 * changes that row and saves it.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A pet's card. Its buttons only close it until the opener adds to them.</summary>
public partial class PopupPetList : BasePopup
{
    private const int SkillSlots = 3;
    private const int MostStars = 5;

    private Node _stars = null!;
    private PetGrowthView _growth = null!;
    private Toggle _toggleFavorite = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupPet/PopupPetList";

    /// <param name="isAppearRate">A preview of the pet at full experience, which cannot be taken along.</param>
    public void Init(PetInfoEntity pet, bool isAppearRate = false)
    {
        // The preview's row carries ExpLv3, so its level, bar and skills go through the same calls
        // as those of an owned pet.
        var row = isAppearRate
            ? new PlayerPetEntity(pet.id) { Exp = pet.ExpLv3, IsOpen = true }
            : PlayerDatas.List<PlayerPetEntity>().Get(pet.id);
        var lv = pet.GetLv(row.Exp);
        _Title.Text = pet.Name;
        // Rarity 3 leaves the stars 0 to 2 on and turns 3 and 4 off.
        for (var i = 0; i < MostStars; i++)
            _stars.Children[i].Active = i < pet.Rarity;
        BindFavorite(row);
        _OkButton.SetActive(!isAppearRate);
        OkText!.Text = "連れて行く";
        _growth.ShowGrowth($"Lv.{lv}", pet.SliderValue(row.Exp), pet.SliderMaxValue(row.Exp));
        _growth.ShowPet(pet, isAppearRate ? 1 : lv);
        // Slots 0 to 2 are asked in order and a skill with id 0 is dropped, so the text has from
        // none to three lines.
        _Description.Text = string.Join('\n', Enumerable.Range(0, SkillSlots)
            .Select(slot => PetService.GetSkill(slot, row)).Where(skill => skill.id != 0).Select(skill => skill.Text()));
    }

    /// <summary>A line above the pet.</summary>
    protected virtual Node? Header() => null;

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Header(),
            _stars = StarRow(MostStars, MostStars, 40).Named("Star"),
            _growth = Node.Create<PetGrowthView>(),
            Well(Caption("スキル"), _Description = Paragraph()),
            _toggleFavorite = CheckBox("お気に入り")).Gap(8),
        buttons: [_NoButton = QuietButton(), _OkButton = PrimaryButton()]);

    private void BindFavorite(PlayerPetEntity row)
    {
        _toggleFavorite.SetActive(row.IsOpen);
        // Showing the stored state must not raise the change event, whose listener writes the row
        // and saves.
        _toggleFavorite.SetIsOnWithoutNotify(row.IsFavorite);
        _toggleFavorite.OnValueChanged.RefreshListenerWithSE(isOn =>
        {
            row.IsFavorite = isOn;
            PlayerDatas.SaveAsync<PlayerPetEntity>().Forget();
        });
    }
}
