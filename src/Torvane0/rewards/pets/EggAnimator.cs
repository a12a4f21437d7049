/*
 * Plays the cracking of a golden or rainbow egg over the whole screen and then destroys itself.
 * Get instantiates the prefab, Layout builds the hidden stage, and Show reveals it, starts the
 * clip and calls back at the end. The clip finds its targets by node name, so the names given in
 * Layout and the paths in Hatch have to change together.
 */
namespace Torvane0.Outgame.SkinShop;

/// <summary>A golden or rainbow egg that cracks open over the whole screen, once.</summary>
public sealed class EggAnimator(string egg) : Component
{
    private const float BreakTime = 1.5f;

    /// <summary>
    /// Keys pair a time with a value. At 1.5 the whole shell gives way to the cracked one, and the
    /// event that plays the sound shares that constant, so both stay together when it is changed.
    /// The flash rises from 1.85 and is full at 2.3, where the clip ends.
    /// </summary>
    private static readonly Clip Hatch = new Clip(nameof(AnimationName.Egganimation), 2.3f, Ease.InOutSine)
        .Scale("Egg", (0f, 0f), (0.35f, 1f, Ease.OutBack), (1.35f, 1f), (BreakTime, 0.86f), (1.7f, 1.25f, Ease.OutBack))
        .Angle("Egg", (0.45f, 0f), (0.55f, 12f), (0.7f, -12f), (0.8f, 0f), (1f, 0f), (1.08f, 18f), (1.2f, -18f), (1.32f, 14f), (1.42f, 0f))
        .Active("Egg/Whole", (0f, true), (BreakTime, false))
        .Active("Egg/Cracked", (0f, false), (BreakTime, true))
        .Scale("Light", (0f, 0f), (BreakTime, 0.5f), (1.8f, 1.3f))
        .Alpha("Flash", (1.85f, 0f), (2.3f, 1f))
        .Event<EggAnimationEventReceiver>(BreakTime, receiver => receiver.AnimationEvent2());

    private Node _stage = null!;

    /// <summary>An animator that waits to be shown; null for any reward but the two eggs.</summary>
    public static EggAnimator? Get(int itemType) => (RewardType)itemType switch
    {
        RewardType.GoldenEgg => PrefabsType.EggAnimatorGolden.InstantiateThis<EggAnimator>(),
        RewardType.RainbowEgg => PrefabsType.EggAnimatorRainbow.InstantiateThis<EggAnimator>(),
        _ => null,
    };

    public void Show(Action? onComplete)
    {
        _stage.Active = true;
        // Attached before Play, so the listener is in place when the clip raises the event.
        _stage.GetComponent<EggAnimationEventReceiver>()!.OnAnimationEvent2 += () => GAM.I?.PlaySeAsync("se_egg_open").Forget();
        _stage.GetComponent<BaseAnimator>()!.Play(AnimationName.Egganimation, () =>
        {
            // The stage goes first, so that whatever onComplete opens is not covered by its
            // blocker.
            Node.Destroy();
            onComplete?.Invoke();
        });
    }

    protected override Node Layout()
    {
        // Hidden at first because the animator is created before it is needed. Show looks up the
        // receiver and the base animator on this node, so both must stay attached to it.
        _stage = FullScreen(
                Blocker(),
                Radiance(),
                Box(0, 0, Shell("").Named("Whole"), Shell("Cracked").Named("Cracked")).Named("Egg").At(Anchor.Center),
                Block(Theme.Cream).Named("Flash").Filling())
            .Hidden().With(new Animator(Hatch)).With(new EggAnimationEventReceiver()).With(new BaseAnimator());
        var canvas = Canvas.Create(nameof(EggAnimator), order: 1, children: _stage);
        canvas.SortingLayer = SortingLayer.Popup;
        return canvas;
    }

    [Prefab(PrefabsType.EggAnimatorGolden)]
    private static Node Golden() => Node.Create(new EggAnimator("Gold"));

    [Prefab(PrefabsType.EggAnimatorRainbow)]
    private static Node Rainbow() => Node.Create(new EggAnimator("Rainbow"));

    /// <summary>
    /// The egg name and the state form the texture name: "Gold" with "Cracked" loads GoldCracked,
    /// and an empty state loads the whole egg.
    /// </summary>
    private Image Shell(string state) => Picture($"Textures/Egg/{egg}{state}", 288, 288).At(Anchor.Center);
}
