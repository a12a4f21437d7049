/*
 * Shows one unit on a tappable card and reports its id when tapped. Refresh overwrites the card
 * for another unit, as grid rows are reused, and the optional validator decides the notice badge
 * and the earlier level.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>One monster on a card, with its stars, level and marks.</summary>
public sealed class AttackBlueThumbnail : Component
{
    private Button _thumbnailButton = null!;
    private AttackBlueRarityBg _rarityBg = null!;
    private ImageRefresher _thumb = null!;
    private RarityStars _starsRoot = null!;
    private Node _usingIcon = null!;
    private Node _noticeIcon = null!;
    private AttackBlueLevelProgressView _levelProgressView = null!;
    private int _attackBlueId;

    public Action<int>? ClickEvent { get; set; }

    public void Refresh(AttackBlueDTO dto, AttackBlueThumbnailValidator? validator)
    {
        var unit = dto.AttackBlueEntity ?? new();
        // The id is kept here for the tap handler as well as put in the node's name.
        Node.Name = $"Unit{_attackBlueId = unit.id}";
        if (dto.SkinEntity is { } skin)
            _thumb.RefreshAddressablesAsync(Node, SkinService.ThumbnailPath(skin)).Forget();
        _starsRoot.Show(unit.rarity);
        _rarityBg.Show(unit.thumb_bg_id);
        _usingIcon.SetActive(dto.IsInUse);
        // Without a validator or its check the badge stays hidden.
        _noticeIcon.SetActive(validator?.CanPartyPowerUp?.Invoke(dto) ?? false);
        // A missing callback or a result of 0 gives the plain level. An earlier level of 3 and a
        // current one of 5 give Lv.3→5.
        if (validator?.GetBeforeLevel?.Invoke(dto) is int beforeLevel and > 0)
            _levelProgressView.SetLevelText(beforeLevel, dto.CurrentLevel);
        else
            _levelProgressView.SetLevelText(dto.CurrentLevel);
        _levelProgressView.SetUp(dto.CurrentLevelProgress, dto.IsMaxLevel);
    }

    protected override Node Layout() => _thumbnailButton = Tappable(Box(
        132, 200,
        _rarityBg = Node.Create<AttackBlueRarityBg>().Filling(),
        _thumb = Node.Create<ImageRefresher>().Sized(108).At(Anchor.Top, 0, -12),
        _starsRoot = Node.Create(new RarityStars(24)).At(Anchor.Bottom, 0, 64),
        _levelProgressView = Node.Create(new AttackBlueLevelProgressView(hasExpText: false)).Wide(108).At(Anchor.Bottom, 0, 12),
        _usingIcon = Chip("編成中", Theme.Teal).At(Anchor.TopLeft, -2, 6),
        _noticeIcon = Badge()));

    /// <summary>
    /// Subscribed once; the id and ClickEvent are read at the tap, so a reused card reports the
    /// unit it shows now.
    /// </summary>
    protected override void OnCreate() =>
        _thumbnailButton.OnClickAsObservableWithSE().Subscribe(_ => ClickEvent?.Invoke(_attackBlueId)).AddTo(this);
}
