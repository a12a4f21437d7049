/*
 * Gives the result panels of a fight their common life. Open creates one on the battlefield's
 * stage and sets its owner; a subclass builds the buttons in Layout, and OnStart connects them. A
 * tap goes through Close, which reports to the owner and then destroys the panel, while the
 * battle's flags show or hide it through RefreshFlagData.
 */
namespace Torvane0.Outgame;

public interface IAttackBaseResultDelegate
{
    void AttackResultGachaTapped();

    void AttackResultClosed();
}

/// <summary>A panel over the whole screen that ends a fight. It stays until one of its buttons is tapped.</summary>
public abstract class AttackBaseResult : Component
{
    /// <summary>Over the header and the footer, and under every popup.</summary>
    private const int SortingOrder = 20;

    /// <summary>
    /// Stays null in a panel without a gacha button; _buttonClose has no such leeway and must be
    /// set before OnStart.
    /// </summary>
    protected Button? _buttonGacha;
    protected Button _buttonClose = null!;

    public IAttackBaseResultDelegate? Delegate { get; set; }

    public static T Open<T>(PrefabsType template, IAttackBaseResultDelegate owner) where T : AttackBaseResult
    {
        var result = template.InstantiateThis<T>(Scene.Find<AttackBattleField>()?.Stage)!;
        result.Delegate = owner;
        return result;
    }

    public virtual void RefreshFlagData(AttackFlagData data) => SetActive(data.IsNow);

    protected static Node Panel(Node content) =>
        PopupFrame(content.At(Anchor.Center), Theme.Shade.WithAlpha(0.92f))
            .With(new Canvas { SortingLayer = SortingLayer.UI, SortingOrder = SortingOrder });

    protected static Node Title(Label text, Color tint) =>
        Box(624, 128, Picture("UI/Result/Banner", 624, 128).Tinted(tint).At(Anchor.Center, 0, -6), text.Filling());

    protected override void OnStart()
    {
        _buttonClose.OnClick.RefreshListenerWithSE(() => Close(owner => owner.AttackResultClosed()));
        _buttonGacha?.OnClick.RefreshListenerWithSE(() => Close(owner => owner.AttackResultGachaTapped()));
        AttackBattle.Flags.Subscribe(RefreshFlagData).AddTo(this);
    }

    private void Close(Action<IAttackBaseResultDelegate> report)
    {
        // The owner hears before the node is destroyed, and not at all once destruction has begun.
        if (Delegate is { } owner && !IsDestroying)
            report(owner);
        Node.Destroy();
    }
}
