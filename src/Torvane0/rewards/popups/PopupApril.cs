/*
 * Shows a fixed explanation of a skin type; it needs no Init, since OnCreate completes the heading
 * that Layout leaves empty with a name from the word table.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Explains the doodle skins.</summary>
public sealed class PopupApril : BasePopup
{
    public static string Path() => ResourcesData.PopupPath + "PopupMaskList/PopupApril";

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(Showcase(Icon("Icons/Reward/Skin", 144)), Paragraph("期間限定の特別なスキンです\n手に入れたあとは、ずっと使えます")),
        buttons: [_OkButton = QuietButton()]);

    protected override void OnCreate()
    {
        base.OnCreate();
        _Title.Text = $"{MasterDatas.GetWord("dot_skin_type_name", "らくがきスキン")}とは？";
    }
}
