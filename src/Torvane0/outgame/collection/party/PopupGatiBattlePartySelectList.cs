/*
 * Lists the parties that Init is given and hands the chosen one to OnPartySeleceted. Init fits the
 * height to the number of parties and binds a GatiBattlePartySelectCell to each; a tap comes back
 * from the cell to OnTapSelectParty, which checks the party, tells the opener and closes.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The parties that make one monster.</summary>
public sealed class PopupGatiBattlePartySelectList : BasePopup
{
    private const float CellHeight = 260;
    private const float ListHeight = 720;
    /// <summary>
    /// The cast rounds down: 720 / 260 is about 2.77, so 2 whole rows fit. Two parties give a
    /// shorter list without buttons, and a third brings the full height and the buttons.
    /// </summary>
    private const int RowsInSight = (int)(ListHeight / CellHeight);

    private RecyclingList _scroller = null!;
    private ScrollButtons _scrollButtons = null!;

    public Action<GatiBattlePartyDTO>? OnPartySeleceted { get; set; }

    public static string Path() => ResourcesData.PopupPath + "PopupGati/PopupGatiBattlePartySelectList";

    public void Init(List<GatiBattlePartyDTO> dtoList)
    {
        // A list that fits needs neither its full height nor the buttons for its ends.
        _scrollButtons.SetActive(dtoList.Count > RowsInSight);
        // Reads the state that the line above has just set, so the order matters.
        _scroller.Fixed(_scrollButtons.Node.Active ? ListHeight : dtoList.Count * (CellHeight + Theme.Gap));
        _scroller.Show<GatiBattlePartySelectCell, GatiBattlePartyDTO>(dtoList, CellHeight, (cell, dto) =>
        {
            cell.Init(dto);
            // Assigned and not added, so a cell that is bound again still reports a tap once.
            cell.OnTapSelectParty = OnTapSelectParty;
        });
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("パーティ一覧"),
        body: Column(_scroller = ScrollList().Fixed(ListHeight), _scrollButtons = Node.Create(new ScrollButtons(_scroller))),
        buttons: [_NoButton = QuietButton()]);

    private void OnTapSelectParty(GatiBattlePartyDTO dto)
    {
        // The cell already disables its button for such a party; this keeps one from reaching the
        // opener by any other call.
        if (!dto.ValidateAllPlayerSkin())
            return;

        OnPartySeleceted?.Invoke(dto);
        Hide();
    }
}
