namespace Torvane0.Outgame.GatiBattle;

/// <summary>The monster that a party turns into. A tap on it opens its details.</summary>
public sealed class GatiBattleBlueStatus : Component
{
    private readonly Subject<Unit> _onShowBluePop = new();
    private readonly Subject<Unit> _onHideBluePop = new();
    private MaskThumb _thumb = null!;
    private Label _nameText = null!;
    private GatiBlueFigures _figures = null!;

    public Observable<Unit> OnShowBluePop => _onShowBluePop;
    public Observable<Unit> OnHideBluePop => _onHideBluePop;

    public void RefreshUI(GatiBattlePartyDTO? dto)
    {
        if (dto is null || !dto.Validate())
        {
            ResetUI();
            return;
        }

        var monster = SkinService.GetBlueSkin(dto.BlueEntity.id);
        _thumb.AddData(monster, new() { CanShowUsingIcon = false });
        _thumb.OnClickEvent = (_, _) => OnClickThumbnail(monster, dto);
        _nameText.Text = dto.BlueEntity.Name;
        _figures.Show(dto);
    }

    public void ResetUI()
    {
        _thumb.ClearData();
        _nameText.Text = GatiBlueFigures.DefaultStatusText;
        _figures.Show(null);
    }

    protected override Node Layout() => Well(Row(
        _thumb = Node.Create(new MaskThumb(124)),
        Column(
            _nameText = Outlined(size: Theme.TextLarge).Tinted(Theme.Flame).Aligned(Anchor.Left).Stretched(),
            Divider(),
            _figures = Node.Create<GatiBlueFigures>()).Gap(4).Growing()).Padded(8, 0));

    private void OnClickThumbnail(SkinEntity monster, GatiBattlePartyDTO dto)
    {
        _onShowBluePop.OnNext(Unit.Default);
        if (BasePopup.Open<PopupBlueMaskList>() is not { } popup)
            return;

        popup.InitGatiBlue(monster, dto);
        popup.OkEvent += () => _onHideBluePop.OnNext(Unit.Default);
    }
}
