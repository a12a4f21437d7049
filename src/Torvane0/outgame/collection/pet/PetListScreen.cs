/*
 * Shows the player's unlocked pets as a recycled list of rows, which a set of toggles can narrow.
 * A toggle that goes on stores its test in OnValidate and calls Refresh, which rebuilds Datas and
 * reloads the scroller. The scroller then asks this class, as its source, for the row count,
 * height and cells. A row gets Refresh as its callback, so a change of companion made in a card
 * redraws the list and the companion's picture.
 */
namespace Torvane0.Outgame;

/// <summary>The pets that the player owns, three to a row.</summary>
[Prefab(PrefabsType.PetList)]
public sealed partial class PetListScreen : OutgameBaseScreen, IListSource
{
    private const float RowHeight = 215;

    /// <summary>None lets every pet pass.</summary>
    public Func<PetInfoEntity, bool>? OnValidate { get; private set; }

    public PetTrioData[] Datas { get; private set; } = [];

    /// <summary>Shows the rows anew, and keeps the place in the list.</summary>
    public void Refresh()
    {
        var pets = PetService.GetUnlockedList();
        var scrollPosition = _scroller.Offset;
        // Seven matching pets make rows of 3, 3 and 1; no match makes an empty array, which turns
        // on the empty notice below.
        Datas = pets.Where(pet => OnValidate?.Invoke(pet) ?? true).ToPetTrioDatas();
        _scroller.ReloadData();
        _scroller.JumpTo(scrollPosition);
        _empty.Active = Datas.Length == 0;
        // Counts rows, not pets: the hint shows for one to three pets, and only while no test is
        // set.
        _hint.Active = Datas.Length == 1 && OnValidate is null;
        // Looks at the unfiltered list, to tell a player without pets from a filter that nothing
        // passes.
        _textEmpty.Text = pets.Count == 0 ? "まだペットがいません\nたまごはショップや宝箱で手に入ります" : "あてはまるペットはいません";
        _textCount.Text = $"なかま {pets.Count}/{PetService.GetActivePets().Count}";
        RefreshCompanion();
    }

    public int GetNumberOfCells(RecyclingList list) => Datas.Length;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => RowHeight;

    public ListCell GetCellView(RecyclingList list, int dataIndex) =>
        list.GetCellView<PetTrio>(row => (row.Data, row.OnTapCB) = (Datas[dataIndex], Refresh));

    protected override void OnStart()
    {
        base.OnStart();
        InitToggles();
        _scroller.Source = this;
        // Comes after Source is set, because Refresh reloads the scroller.
        MasterDatas.OnMasterInited(this, Refresh);
        FirstVisit.IntroduceAsync("has_shown_tutorial_pet", TutorialType.HowtoPet).Forget();
    }

    private void InitToggles()
    {
        Bind(_componentHumans.ToggleAll, null);
        Bind(_componentHumans.ToggleOne, pet => pet.Rarity == 1);
        Bind(_componentHumans.ToggleTwo, pet => pet.Rarity == 2);
        Bind(_componentHumans.ToggleThree, pet => pet.Rarity == 3);
        Bind(_componentHumans.ToggleFavorite, pet => PlayerDatas.List<PlayerPetEntity>().Get(pet.id).IsFavorite);
    }

    private void Bind(Toggle toggle, Func<PetInfoEntity, bool>? accepts) => toggle.OnValueChanged.RefreshListenerWithSE(isOn =>
    {
        // A toggle going off changes nothing, so the last test stays in force until a toggle goes
        // on.
        if (!isOn)
            return;

        OnValidate = accepts;
        Refresh();
    });

    private void RefreshCompanion()
    {
        var pet = PetService.GetCurPet();
        // An id of 0 means that no pet is along; PetThumb writes that 0 when a pet is left behind.
        _companion.SetActive(pet.id > 0);
        _textCompanion.Node.Parent!.Active = PetService.GetTotalPetCount() > 0;
        _textCompanion.Text = pet.id > 0 ? $"{pet.Name}といっしょ" : "みんな おるすばん中";
        if (pet.id > 0)
            _companion.RefreshAddressablesAsync(Node, pet.ThumbnailPath(PetService.GetLv(pet.id))).Forget();
    }
}
