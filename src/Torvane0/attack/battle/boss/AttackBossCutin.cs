/*
 * Puts a boss cut-in on the battle field's stage and reports when its animation ends. Show creates
 * the component and hands it its data; OnStart then plays the animation and subscribes to the
 * data, so the picture and title follow later changes too. The battle flags switch the node off
 * while the game cannot play and on again afterwards, which brings OnEnable and a new run from the
 * start. Each finished run goes through End, which tells the delegate and, unless the data asks to
 * keep the node, destroys it.
 */
namespace Torvane0.Outgame;

public enum AttackBossCutinType
{
    Normal,
    Appear,
    Now,
    Disappear,
}

public readonly record struct AttackBossCutinData(
    SkinEntity? Skin, AttackBossCutinType CutinType, bool CanKeepAfterEnd = false, Sprite? BossSprite = null, Node? Owner = null);

public interface IAttackBossCutinDelegate
{
    void BossCutinEnd(AttackBossCutinData data);
}

/// <summary>Shows a boss for the length of an animation, which starts over whenever the battle resumes.</summary>
public sealed partial class AttackBossCutin : Component
{
    /// <summary>Of the frames in descending order of name, the one that strides at the party.</summary>
    private const int FacingFrame = 4;

    private Label? _textTitle;
    private ImageRefresher _imageSkin = null!;
    private bool _hasStarted;

    public ReactiveProperty<AttackBossCutinData> Data { get; } = new();
    public IAttackBossCutinDelegate? Delegate { get; set; }

    public static AttackBossCutin? Show(PrefabsType template, AttackBossCutinData data)
    {
        var cutin = template.InstantiateThis<AttackBossCutin>(Scene.Find<AttackBattleField>()?.Stage);
        cutin?.Data.Value = data;
        return cutin;
    }

    /// <summary>
    /// Inactive cut-ins are included because a paused battle switches them off without destroying
    /// them.
    /// </summary>
    public static void DestroyAll() => Scene.FindAll<AttackBossCutin>(includeInactive: true).ForEach(cutin => cutin.Node.Destroy());

    protected override void OnEnable()
    {
        // The first enabling comes before OnStart, which does the first Play itself; without the
        // flag the animation would be started twice.
        if (_hasStarted)
            Play();
    }

    protected override void OnStart()
    {
        _hasStarted = true;
        Play();
        Data.Subscribe(Refresh).AddTo(this);
        AttackBattle.Flags.Subscribe(flag => SetActive(flag.CanPlayGame)).AddTo(this);
    }

    private void Play()
    {
        if (DebugService.Attack.CanSkipAllOutWarCutins)
            End();
        else
            GetComponent<BaseAnimator>()!.Play(AnimationName.Egganimation, End);
    }

    private void End()
    {
        // The delegate hears first, while the node still exists.
        Delegate?.BossCutinEnd(Data.Value);
        if (!Data.Value.CanKeepAfterEnd)
            Node.Destroy();
    }

    private void Refresh(AttackBossCutinData data)
    {
        if (data.Skin is not { } skin)
            return;

        _textTitle?.Text = skin.Name;
        if (data.BossSprite is { } sprite)
            ShowSprite(sprite);
        else if (data.CutinType != AttackBossCutinType.Normal)
            RefreshSpritesAsync(skin, Color.Clear, data.Owner.IfAlive() ?? Node, Lifetime).Forget();
        else
            _imageSkin.RefreshAddressablesAsync(Node, SkinService.ThumbnailPath(skin), Color.Clear).Forget();
    }

    private async Task RefreshSpritesAsync(SkinEntity skin, Color loadingColor, Node owner, CancellationToken cancellation)
    {
        // The tint hides the old picture while the sheet loads; with fewer than five frames
        // nothing is shown and the tint stays.
        _imageSkin.Image.Color = loadingColor;
        var sheet = await skin.GetSpriteArray(owner);
        // The component may have gone during the wait, and its image must not be touched then.
        cancellation.ThrowIfCancellationRequested();
        if (sheet?.OrderByDescending(frame => frame.Name, StringComparer.Ordinal).ElementAtOrDefault(FacingFrame) is { } sprite)
            ShowSprite(sprite);
    }

    private void ShowSprite(Sprite sprite) => (_imageSkin.Image.Sprite, _imageSkin.Image.Color) = (sprite, Color.White);
}
