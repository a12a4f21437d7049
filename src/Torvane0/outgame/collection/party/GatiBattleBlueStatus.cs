/*
 * Shows the name, level, life time and speed of a party's monster, or dashes when there is no
 * valid party. RefreshUI fills the thumbnail and the figures and gives the thumbnail its tap
 * handler, which opens PopupBlueMaskList. Two streams frame that popup: one fires before it is
 * opened, the other on its OK, so that GatiBattlePartyPanel can hide its particles and later
 * redraw.
 */
namespace Torvane0.Outgame.GatiBattle;

/// <summary>The monster that a party turns into. A tap on it opens its details.</summary>
public sealed class GatiBattleBlueStatus : Component
{
    private const string _defaultStatusText = "---";

    private readonly Subject<Unit> _onShowBluePop = new();
    private readonly Subject<Unit> _onHideBluePop = new();
    private MaskThumb _thumb = null!;
    private Label _nameText = null!;
    private GatiBlueStatusComponents _figures = null!;

    public Observable<Unit> OnShowBluePop => _onShowBluePop;
    public Observable<Unit> OnHideBluePop => _onHideBluePop;

    public void RefreshUI(GatiBattlePartyDTO? dto)
    {
        // The null test has to come first, and BlueEntity is read only after Validate has passed.
        if (dto is null || !dto.Validate())
        {
            ResetUI();
            return;
        }

        var monster = SkinService.GetBlueSkin(dto.BlueEntity.id);
        _thumb.AddData(monster, new() { CanShowUsingIcon = false });
        _thumb.OnClickEvent = (_, _) => OnClickThumbnail(monster);
        _nameText.Text = dto.BlueEntity.Name;
        // A life time of 30 reads "30秒". A monster without a speed entity shows "---" for its
        // speed alone, while the other figures stay.
        _figures.Show(dto.LevelText, $"{dto.GatiBlueDetailEntity.LifeTime}秒", dto.GatiBlueSpeedEntity?.Title ?? _defaultStatusText);
    }

    public void ResetUI()
    {
        _thumb.ClearData();
        _nameText.Text = _defaultStatusText;
        _figures.Show(_defaultStatusText, _defaultStatusText, _defaultStatusText);
    }

    protected override Node Layout() => Well(Row(
        _thumb = Node.Create(new MaskThumb(124)),
        Column(
            _nameText = Outlined(size: Theme.TextLarge).Tinted(Theme.Flame).Aligned(Anchor.Left).Stretched(),
            Divider(),
            _figures = Node.Create<GatiBlueStatusComponents>()).Gap(4).Growing()).Padded(8, 0));

    private void OnClickThumbnail(SkinEntity monster)
    {
        // Fires before the popup is opened, and so also when Open returns null.
        _onShowBluePop.OnNext(Unit.Default);
        if (BasePopup.Open<PopupBlueMaskList>() is not { } popup)
            return;

        // The details get the texts that the labels show at this moment, so both places agree
        // without reading the party again.
        popup.InitGatiBlue(monster, _figures.LevelText.Text, _figures.LifeTimeText.Text, _figures.SpeedText.Text);
        popup.OkEvent += () => _onHideBluePop.OnNext(Unit.Default);
    }
}
