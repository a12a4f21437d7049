namespace Torvane0.Ingame.Gimmick;

/// <summary>A cart that waits at a station, or carries its rider along the line.</summary>
[Prefab(PrefabsType.gimmick_trolley, BuiltIn = true)]
public sealed class Trolley : StageGimmick
{
    public const float INTERVAL_TROLLEY = 3;

    private const float RiderHeight = 1.6f;

    private BaseAnimator _bAnimator = null!;
    private SpriteRenderer _bodySprite = null!;
    private SpriteRenderer _charaSprite = null!;
    private SpriteRenderer _insideSprite = null!;

    private double _takenAt = double.NegativeInfinity;

    public float RemainTime { get; private set; }
    public bool IsCoolDownNow => RemainTime > 0;

    /// <summary>Of two who press in the same moment the relay names one first, and every client refuses the other.</summary>
    public bool IsTaken => Time.Now < _takenAt + INTERVAL_TROLLEY;

    /// <summary>A trolley that is switched off calls back at once.</summary>
    public void Open(Action? cb = null)
    {
        if (Node.ActiveInHierarchy)
            _bAnimator.Play("open_trolley", cb);
        else
            cb?.Invoke();
    }

    public void Play() => PlayIfShown("down_walk");

    public void Stop() => PlayIfShown("down_stop");

    public void StartCoolTime() => RemainTime = INTERVAL_TROLLEY;

    public void Take(SkinEntity? rider)
    {
        _takenAt = Time.Now;
        RefreshChara(rider);
    }

    public void RefreshChara(SkinEntity? skin)
    {
        _charaSprite.SetActive(skin is not null);
        if (skin is not null)
            _charaSprite.ShowPortraitAsync(skin, RiderHeight, Lifetime).Forget();
    }

    public override int RefreshSortOrder(int sortingOrder)
    {
        var applied = base.RefreshSortOrder(sortingOrder);
        _charaSprite.SortingOrder = sortingOrder - 1;
        _insideSprite.SortingOrder = sortingOrder - 2;
        return applied;
    }

    protected override Node Layout() => new("", _bodySprite = GimmickArt.Upright("gimmick_trolley")
        .Holding(_charaSprite = GimmickArt.Piece(null, 0, 1.02f).Hidden(), _insideSprite = GimmickArt.Piece("gimmick_trolley_inside"))
        .With(new Animator(
            new Clip("down_stop", 0.1f).Angle("", 0, 0).ScaleX("", 1, 1),
            new Clip("down_walk", 0.24f, Ease.InOutSine).Angle("", -2.5f, 2.5f, -2.5f).Looping(),
            new Clip("open_trolley", 0.5f, Ease.InOutSine).ScaleX("", 1, 1.14f, 0.94f, 1)))
        .With(_bAnimator = new BaseAnimator()));

    protected override void OnUpdate()
    {
        // A running trolley is moved by position alone, so its row is read from there.
        _sortingTargetGrid = new GridCell(AnchoredPosition, Direction.None);
        base.OnUpdate();
        if (RemainTime >= 0)
            RemainTime -= Time.Delta;
    }

    private void PlayIfShown(string state)
    {
        if (_bodySprite.Node.ActiveInHierarchy)
            _bAnimator.PlayWithoutCoroutine(state);
    }
}
