namespace Torvane0.Outgame.Popup;

/// <summary>The parties that make one monster.</summary>
public sealed class PopupGatiBattlePartySelectList : BasePopup
{
    private const float CellHeight = 260;

    private RecyclingList _scroller = null!;

    public Action<GatiBattlePartyDTO>? OnPartySeleceted { get; set; }

    public static string Path() => ResourcesData.PopupPath + "PopupGati/PopupGatiBattlePartySelectList";

    public void Init(List<GatiBattlePartyDTO> dtoList) =>
        _scroller.Show<GatiBattlePartySelectCell, GatiBattlePartyDTO>(dtoList, CellHeight, (cell, dto) =>
        {
            cell.Init(dto);
            cell.OnTapSelectParty = OnTapSelectParty;
        });

    protected override Node Layout() => Dialog(
        title: _Title = Heading("パーティ一覧"),
        body: Column(_scroller = ScrollList().Fixed(720), Node.Create(new ScrollButtons(_scroller))),
        buttons: [_NoButton = QuietButton()]);

    private void OnTapSelectParty(GatiBattlePartyDTO dto)
    {
        if (!dto.ValidateAllPlayerSkin())
            return;

        OnPartySeleceted?.Invoke(dto);
        Hide();
    }
}
