/*
 * Shows the level that a pet has just reached and logs it, using controls that Layout has made
 * before Init runs.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Announces a pet's new level.</summary>
public sealed class PopupPetlevelup : BasePopup
{
    private PetGrowthView _growth = null!;

    public static string Path() => ResourcesData.PopupPath + "PopupPet/PopupPetlevelup";

    public void Init(int petId, int curExp)
    {
        var pet = MasterDatas.List<PetInfoEntity>().Get(petId);
        // The level before is taken as lv - 1, so level 3 reads LV2 → LV3. The experience passed
        // in must therefore already include the gain.
        var lv = pet.GetLv(curExp);
        (_Title.Text, _Description.Text) = (pet.Name, $"LV{lv - 1} → LV{lv}");
        _growth.ShowPet(pet, lv);
        _growth.ShowGrowth($"LV{lv}", 0, pet.SliderMaxValue(curExp));
        (lv >= 3 ? AnaLogType.GetPetLv3 : AnaLogType.GetPetLv2).LogEvent(pet.Name);
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(GoldText("レベルアップ！"), _growth = Node.Create<PetGrowthView>(), _Description = Paragraph(size: Theme.TextTitle)),
        buttons: [_OkButton = PrimaryButton()]);
}
