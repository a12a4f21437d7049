/*
 * Checks the popup with a skin's details and the tabs and search of the skin list. Own sets the
 * player's copies of a skin and Open shows the popup for it, in that order, so that gauge, look
 * and switches reflect the row.
 */
namespace Torvane0.Tests;

public sealed class SkinDetailsTests : UiGameTest
{
    private const int Clown = 25;

    public SkinDetailsTests() => UseShippedMasters();

    /// <summary>
    /// The gauge aims at 3 copies and, once there, at 6: three copies read 3/6. More are cut off at
    /// the last step, which is 3 for skin 26.
    /// </summary>
    [Theory]
    [InlineData(Clown, 0, "0/3")]
    [InlineData(Clown, 2, "2/3")]
    [InlineData(Clown, 3, "3/6")]
    [InlineData(Clown, 9, "6/6")]
    [InlineData(26, 9, "3/3")]
    public void TheGaugeCountsTowardsTheNextStep(int skinId, int copies, string gauge)
    {
        if (copies > 0)
            Own(skinId, copies);
        Open(skinId, PopupMaskListThumbMode.HumanOneBtn);

        Assert.Contains(gauge, Texts);
    }

    /// <summary>
    /// The popup is opened with 1025 each time. The first mode goes back to 25, the second keeps
    /// the tapped skin, and the third follows the evolved form in use, 2025.
    /// </summary>
    [Theory]
    [InlineData(PopupMaskListThumbMode.HumanViewOnly, Clown, false)]
    [InlineData(PopupMaskListThumbMode.HumanViewOnlyAndTappedSkin, 1000 + Clown, false)]
    [InlineData(PopupMaskListThumbMode.HumanTwoBtn, 2000 + Clown, true)]
    public void TheModePicksTheLookAndTheSwitches(PopupMaskListThumbMode mode, int shownId, bool hasSwitches)
    {
        var row = Own(Clown, 6);
        row.IsEvolved = row.IsUsingEvolvedSkin = true;

        var popup = Open(1000 + Clown, mode);

        Assert.Equal(SkinService.GetSkin(shownId).Name, popup.Title.Text);
        Assert.Equal(hasSwitches, popup.ButtonEvolution.Node.ActiveInHierarchy);
        Assert.Equal(hasSwitches, popup.ToggleFavorite.Node.ActiveInHierarchy);
    }

    [Fact]
    public void AnEvolvedSkinSwitchesFormsForFree()
    {
        Own(Clown, 6).IsEvolved = true;
        Player.EvolveBookCount = 3;
        var popup = Open(Clown, PopupMaskListThumbMode.HumanOneBtn);

        Tap(popup.ButtonEvolution);

        Assert.Equal(SkinService.GetSkin(2000 + Clown).Name, popup.Title.Text);
        // The books stay at 3 because the skin is already evolved.
        Assert.Equal(3, Player.EvolveBookCount);
    }

    [Fact]
    public void EveryRarityHasATabAndASearchLeavesIt()
    {
        Own(37, 1);
        Own(Clown, 1);
        var list = Node.Create(new HumanSkinListView());
        Canvas.Create("Skins", children: Column(list).Filling());
        Settle();

        Tap("★4");
        Assert.Equal([37], Listed());

        // Skin 25 is not under the chosen tab, so finding it shows that the search has left the
        // tab.
        Scene.Find<InputField>()!.Text = "ピエ";
        Assert.Equal([Clown], Listed());

        static int[] Listed() => [.. Scene.FindAll<MaskThumb>().Where(thumb => thumb.IsFull).Select(thumb => thumb.SkinID)];
    }

    /// <summary>
    /// Adding creates the row if needed; the count is then overwritten, so it is the total and not
    /// an addition.
    /// </summary>
    private static PlayerSkinEntity Own(int skinId, int copies)
    {
        SkinService.AddPlayerSkin(skinId);
        var row = SkinService.GetPlayerSkin(skinId);
        row.Count = copies;
        return row;
    }

    private static PopupMaskList Open(int skinId, PopupMaskListThumbMode mode)
    {
        var popup = BasePopup.Open<PopupMaskList>()!;
        popup.Init(SkinService.GetSkin(skinId), mode);
        Settle();
        return popup;
    }
}
