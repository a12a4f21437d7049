/*
 * OnCreate gathers the unlocked articles and the gacha entries into _items, and RefreshCells draws
 * them as rows. A tap goes to OpenItem, which sends a gacha entry to its appeal popup and an
 * article to NewsReading. RefreshCells runs again after everything is marked read or an article
 * closes, so the chips and the button follow the read state.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The list of articles and pick-up gachas, newest first.</summary>
public sealed class PopupInfoNewsMain : BasePopup
{
    private Node _contentRoot = null!;
    private Button _buttonReadAll = null!;
    private InfoNewsData[] _items = [];

    protected override Node Layout() => Dialog(
        title: _Title = Heading("お知らせ"),
        body: ScrollColumn(_contentRoot = Column().Gap(8).Stretched()).Fixed(600),
        buttons: [_NoButton = QuietButton(), _buttonReadAll = SecondButton("すべて既読")]);

    protected override void OnCreate()
    {
        base.OnCreate();
        var articles = MasterDatas.List<InfoNewsEntity>().Where(MasterDatas.IsUnlock).Select(news => new InfoNewsData(news));
        // Sorted once for the life of the popup; RefreshCells pairs rows with items by this order.
        _items = [.. articles.Concat(GachaService.GetGachaAppealInfoNewsDatas()).OrderByDescending(item => item.SortOrder)];
        RefreshCells();
        _buttonReadAll.OnClick.RefreshListenerWithSE(() =>
        {
            // A gacha's term id is no news id: marking it would hide the article that has the same number.
            NewsReading.MarkRead(_items.Where(item => !item.IsGachaAppeal).Select(item => item.id));
            RefreshCells();
        });
    }

    private static void OpenGachaAppeal(int termId)
    {
        var term = MasterDatas.List<GachaTermEntity>().Get(termId);
        PopupGachaAppeal.ShowIfEnable(term)?.ThirdEvent += () =>
        {
            PopupGachaAppeal.GoToGacha(term);
            PM.I.HideAllAsync().Forget();
        };
    }

    private void RefreshCells()
    {
        // An article's OnHide may arrive when this list is already gone, as when all popups are
        // closed together.
        if (!this.IsAlive)
            return;
        var cells = _contentRoot.FitCells<InformationContent, InfoNewsData>(PrefabsType.InformationContent, _items);
        foreach (var (cell, item) in cells.Zip(_items))
        {
            cell.Refresh(item);
            cell.OnTap = () => OpenItem(item);
        }

        _buttonReadAll.Interactable = InfoNewsService.HasUnread();
    }

    private void OpenItem(InfoNewsData item)
    {
        // The id is a gacha term's in one branch and an article's in the other, so the kind must
        // be checked before the id is used.
        if (item.IsGachaAppeal)
            OpenGachaAppeal(item.id);
        else
            NewsReading.Open(item)?.OnHide += RefreshCells;
    }
}
