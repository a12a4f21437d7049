/*
 * Checks how a battle party is put together, by hand or from a listed one, and how the skin list
 * filters and dresses the player. The constructor loads the masters before it builds the two
 * lookup caches from them, then gives the player skins 1 to 4. Tests work through the popups by
 * text and by thumbnail, and compare what is shown with the party that is stored.
 */
namespace Torvane0.Tests;

public sealed class PartyTests : UiGameTest
{
    public PartyTests()
    {
        UseShippedMasters();
        SkinService.CreateReverseLookUpSkinIdDictionaryCache();
        GatiService.CreateGatiBlueDtoListCache(MasterDatas.List<GatiBlueEntity>(), MasterDatas.List<GatiBlueGroupEntity>());
        Own(1, 2, 3, 4);
    }

    private static int[] StoredParty => GatiService.CurrentGatiBattlePartyDTO.GetSourceSkinIds();

    [Fact]
    public void FreeSelectionClosesRanksRefusesGapsAndStoresOnlyOnConfirmation()
    {
        OpenMonsterList();
        TapSkin<GatiBattleBlueSkinListView>(1);
        TapSkin<HumanSkinListView>(4);
        // The party is full with three, so skin 4 finds no place.
        Assert.Equal([1, 2, 3], Shown<GatiBattlePartyUI>());

        TapSkin<GatiBattlePartyUI>(1);
        TapSkin<HumanSkinListView>(2);
        // Taking out 1 moves the others up, and tapping 2 again doesn't add it twice. With a place
        // empty, confirming brings an alert.
        Assert.Equal([2, 3], Shown<GatiBattlePartyUI>());
        Press("決定");
        Assert.NotNull(Scene.Find<PopupGatiBattleAlert>());

        Press("OK");
        TapSkin<HumanSkinListView>(4);
        // Backing out of the confirmation leaves the stored party as it was, although 4 is already
        // shown in the popup.
        Press("決定", "やめる");
        Assert.Equal([1, 2, 3], StoredParty);

        Press("決定", "OK", "閉じる");
        Assert.Equal([2, 3, 4], StoredParty);
        Assert.IsType<PopupGatiBattleStartConfirmation>(Assert.Single(Scene.FindAll<BasePopup>()));
        Assert.Equal([2, 3, 4], Shown<GatiBattlePartyUI>());
    }

    [Fact]
    public void AListedPartyCanBeChosenOnlyWithAllItsSkins()
    {
        OpenMonsterList();
        TapSkin<GatiBattleBlueSkinListView>(2);
        Assert.Contains("未所持スキンが含まれるため選択不可", Texts);
        Tap(Scene.FindAll<Label>().First(label => label.Text == "選択"));
        Settle();
        Assert.Null(Scene.Find<PopupGatiBattleParty>());

        Press("閉じる");
        // The listed party is 4, 13 and 19, of which the player had just 4. The popup is closed
        // and opened again to show the new skins.
        Own(13, 19);
        TapSkin<GatiBattleBlueSkinListView>(2);
        Tap(Scene.FindAll<Label>().First(label => label.Text == "選択"));
        Settle();
        Press("OK");
        Assert.Equal([4, 13, 19], StoredParty);
        Assert.Equal([2], Shown<GatiBattleBlueStatus>());
    }

    [Fact]
    public void AListFiltersAndItsPopupDressesThePlayer()
    {
        Own(13, 25);
        var list = Node.Create(new HumanSkinListView(height: 600));
        Canvas.Create("List", DrawSpace.Camera, -1, list.Wide(504).At(Anchor.Center));
        list.RefreshListView();
        Settle();
        Assert.Equal([1, 2, 3, 4, 13, 25], Shown<HumanSkinListView>());

        Press("★2");
        Assert.Equal([13], Shown<HumanSkinListView>());
        Assert.DoesNotContain("使用中", Texts);
        TapSkin<HumanSkinListView>(13);
        Press("使う");
        Assert.Equal(13, PlayerDatas.PlayerEntity.SkinId);
        Assert.Contains("使用中", Texts);

        Press("★4");
        Assert.Empty(Shown<HumanSkinListView>());
    }

    private static void Own(params int[] skinIds) => Array.ForEach(skinIds, id => SkinService.AddPlayerSkin(id));

    private static void OpenMonsterList()
    {
        BasePopup.Open<PopupGatiBattleStartConfirmation>()!.Init();
        Settle();
        Press("パーティ変更");
    }

    private static void Press(params string[] texts)
    {
        // Settles after each tap, since the next text may belong to a popup that the last one
        // opens.
        foreach (var text in texts)
        {
            Tap(text);
            Settle();
        }
    }

    /// <summary>
    /// Several popups can hold the same kind of view, so the last one found counts; empty places
    /// are left out. Fails if there is no such view.
    /// </summary>
    private static IEnumerable<MaskThumb> Thumbs<T>() where T : Component =>
        Scene.FindAll<T>()[^1].GetComponentsInChildren<MaskThumb>().Where(thumb => thumb.IsFull);

    /// <summary>
    /// Sorted, so a comparison says nothing about the order on screen.
    /// </summary>
    private static int[] Shown<T>() where T : Component => [.. Thumbs<T>().Select(thumb => thumb.SkinID).Order()];

    /// <summary>
    /// Fails unless the skin is shown exactly once in that view.
    /// </summary>
    private static void TapSkin<T>(int skinId) where T : Component
    {
        Tap(Thumbs<T>().Single(thumb => thumb.SkinID == skinId));
        Settle();
    }
}
