/*
 * Draws one cell from the data assigned to GachaStampDetail, whose setter runs Refresh. A received
 * stamp is shown at once and at rest. A stamp that is ready waits for a delay and then lands with
 * a clip and a sound, provided the sheet allows animation; otherwise the cell stays unstamped.
 */
namespace Torvane0.Outgame;

/// <summary>One cell of a stamp card: its number, its reward and, once earned, the stamp.</summary>
[Prefab(PrefabsType.GachaStampSheetCell)]
public sealed class GachaStampSheetCell : Component
{
    public static readonly Vector2 Size = new(144, 168);

    /// <summary>
    /// Counted from the moment the cell is filled: the stamp hits the card at 2.25 seconds and
    /// comes to rest at 2.6.
    /// </summary>
    private const double StampDelaySeconds = 2;
    private const float LandsAt = 0.25f;

    /// <summary>
    /// The stamp shrinks from 3.2 to 0.9, a little below its size, and springs back to 1. Sound and
    /// impact share LandsAt, so they move together.
    /// </summary>
    private static readonly Clip Landing = new Clip("Egganimation", 0.6f)
        .Scale("", (0f, 3.2f), (LandsAt, 0.9f, Ease.InQuad), (0.6f, 1f, Ease.OutBack))
        .Alpha("", (0f, 0f), (LandsAt, 1f))
        .Event(LandsAt, () => GAM.I?.PlaySeAsync("se_gacha_stamp").Forget());

    private Label _textIndex = null!;
    private Image _imageBgFree = null!;
    private Node _imageIconFree = null!;
    private Image[] _imagesBgRainbow = [];
    private RewardThumbnail _rewardThumbnail = null!;
    private Image _stamp = null!;
    private Animator _animator = null!;
    private GachaStampDetailData? _gachaStampDetail;

    public GachaStampDetailData? GachaStampDetail
    {
        get => _gachaStampDetail;
        // Null is stored but leaves the cell looking as it did.
        set
        {
            _gachaStampDetail = value;
            if (value is not null)
                Refresh(value);
        }
    }

    /// <summary>
    /// The stamp's animator starts disabled, so that a stamp already received appears without the
    /// landing; Stamp enables it.
    /// </summary>
    protected override Node Layout()
    {
        _imagesBgRainbow = [Rays(200).At(Anchor.Center, 0, -14), Highlight()];
        return Box(
            Size.X, Size.Y,
            Sliced("UI/Kit/Card").Filling(),
            _imageBgFree = Highlight().Tinted(Theme.Teal),
            _imagesBgRainbow[0],
            _imagesBgRainbow[1],
            _textIndex = Outlined().At(Anchor.Top, 0, -6),
            _rewardThumbnail = Node.Create<RewardThumbnail>().Sized(104).At(Anchor.Center, 0, -14),
            _imageIconFree = Chip("無料", Theme.Teal).At(Anchor.TopLeft, -8, 8),
            _stamp = Icon("UI/Gacha/Stamped", 124).Named("Stamp").At(Anchor.Center, 0, -14)
                .With(_animator = new Animator(Landing) { Enabled = false }).Hidden());
    }

    private void Refresh(GachaStampDetailData data)
    {
        _textIndex.Text = $"{data.Index + 1}".Size(26) + " ".Size(6) + "回目".Size(18);
        _imageBgFree.SetActive(_imageIconFree.Active = data.Type == GachaStampDetailType.Free);
        Array.ForEach(_imagesBgRainbow, image => image.SetActive(data.Type == GachaStampDetailType.Main));
        // Only the first of the item parameters counts, and an empty list gives 0.
        _rewardThumbnail.InitWithMode(
            (RewardType)data.Entity.item_type,
            data.Entity.item_params.IntArray().FirstOrDefault(),
            RewardThumbMode.ShowDetailWithoutBalloonAndLocked);
        _stamp.SetActive(data.State == GachaStampDetailState.Received);
        // Each fill with a ready stamp schedules a landing of its own, so a cell should be filled
        // once per showing.
        if (data is { State: GachaStampDetailState.ReadyToReceive, CanAnimate: true })
            After(StampDelaySeconds, Stamp);
    }

    /// <summary>
    /// Play comes last because until here the node is hidden and its animator disabled.
    /// </summary>
    private void Stamp()
    {
        _animator.Enabled = true;
        _stamp.SetActive(true);
        _animator.Play(Landing.Name);
    }
}
