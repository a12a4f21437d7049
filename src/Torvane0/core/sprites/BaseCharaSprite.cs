/*
 * Shows a walking figure by switching between renderers that each hold one pose. A change of Data
 * reaches RefreshSkin, which loads the skin's sheet and deals its frames out to the renderers by
 * index. Independently, OnUpdate picks the renderer to show in each frame from the character's
 * state and the walk timer. Both paths hide the figure when there is no skin.
 */
namespace Torvane0.CharaSprite;

/// <summary>A side-on figure that shows one of its poses at a time: standing, two steps, or dead.</summary>
public class BaseCharaSprite : Component
{
    private const float CentredFrameHeight = 0.87f;
    private const float PivotTolerance = 0.001f;

    /// <summary>One for each <see cref="CharaSpriteType"/>, set by the layout.</summary>
    protected SpriteRenderer?[] _sprites = [];

    /// <summary>One walk cycle, in seconds.</summary>
    protected float _defaultLifeTime = 0.8f;

    /// <summary>
    /// Seconds left in the walk cycle; it counts down and restarts from _defaultLifeTime once below
    /// zero.
    /// </summary>
    private float _walkLifeTime;

    public ReactiveProperty<CharaSpriteData> Data { get; } = new();

    public void RefreshActive(CharaSpriteType type)
    {
        // End is 4, past the last of the four poses, so it matches no renderer and hides them all.
        for (var i = 0; i < _sprites.Length; i++)
            _sprites[i]?.SetActive(i == (int)type);
    }

    public void RefreshSkin(CharaSpriteData data)
    {
        if (data.Skin is { id: > 0 })
            RefreshSkinAsync(data, Lifetime).Forget();
        else
            RefreshActive(CharaSpriteType.End);
    }

    public async Task RefreshSkinAsync(CharaSpriteData data, CancellationToken token)
    {
        if (data.Skin is not { } skin)
            return;

        var sheet = await skin.GetSpriteArray(Node);
        // The figure may have gone during the load, so cancellation is checked before any renderer
        // is touched.
        token.ThrowIfCancellationRequested();

        var isAttack = data.Mode == CharaSpriteMode.Attack;
        // A running skin faces right, or left if blue; attacking reverses that.
        var frames = sheet.FilterWalks(skin.IsBlue == isAttack ? Direction.Right : Direction.Left, withDead: !isAttack);
        // A sheet that is null gives no frames, so it also ends here and the old sprites stay.
        if (frames.Length != _sprites.Length)
        {
            Log.Warning($"Invalid Length: _sprites:{_sprites.Length}, sprites:{frames.Length}");
            return;
        }

        foreach (var (renderer, frame) in _sprites.Zip(frames))
        {
            // A pivot of (0.5, 0.5) counts as centred and is raised by 0.87, while (0.5, 0) stays
            // at 0.
            var isCentred = Math.Abs(frame.Pivot.X - frame.Pivot.Y) < PivotTolerance;
            renderer?.Sprite = frame;
            renderer?.Node.LocalPosition = renderer.Node.LocalPosition with { Y = isCentred ? CentredFrameHeight : 0 };
        }
    }

    protected override void OnStart() => Data.Subscribe(RefreshSkin).AddTo(this);

    protected override void OnUpdate()
    {
        if (Data.Value is not { Chara: { } chara, Skin: not null })
        {
            RefreshActive(CharaSpriteType.End);
            return;
        }

        // Zero selects Walk0 for the whole jump; the countdown below then refills the timer, so
        // landing starts a fresh cycle at Stand.
        if (chara is { HasDead: false, IsJumping: true })
            _walkLifeTime = 0;
        RefreshActive(chara.HasDead ? CharaSpriteType.Death : WalkPose());

        _walkLifeTime -= Time.Delta;
        if (_walkLifeTime < 0)
            _walkLifeTime = _defaultLifeTime;
    }

    /// <summary>
    /// With 0.8 seconds, Stand lasts down to 0.6, Walk1 to 0.4, Stand again to 0.2, then Walk0.
    /// </summary>
    private CharaSpriteType WalkPose() => (_walkLifeTime / _defaultLifeTime) switch
    {
        > 0.75f => CharaSpriteType.Stand,
        > 0.5f => CharaSpriteType.Walk1,
        > 0.25f => CharaSpriteType.Stand,
        _ => CharaSpriteType.Walk0,
    };
}
