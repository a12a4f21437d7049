/*
 * Cycles one image through the active statuses of the character it floats beside. Each update
 * first removes the icon if its target has died outside a race, then places it left of the name,
 * then lets SwitchIconTimer count down. When that timer runs out, the status model is asked for
 * the active kind after the current one, and SetIconImage shows it.
 */
namespace Torvane0.Ingame;

/// <summary>Floats beside a human's name and shows its statuses in turn, a second each.</summary>
[Prefab(PrefabsType.PassiveStatusIcon, BuiltIn = true)]
public sealed class PassiveStatusIcon : IngameFloatingUI<PlayerChara>
{
    private const float SwitchSeconds = 1;
    private const float IconSize = 36;

    /// <summary>In cells: the width of a mark on the name plate, and of one unit of the name.</summary>
    private const float MarkWidth = 0.87f, NameRate = 0.035f;

    private Image _icon = null!;
    private PassiveStatusType _currentShowType;
    private float _switchIconTimer;

    public override bool IsActive() =>
        Target.IfAlive() is { IsHiddenInBox: false, IsVisible: true } chara && chara.PassiveStatus.HasAnyStatus();

    public override void Refresh()
    {
        base.Refresh();
        RefreshOffset(Target.IfAlive()?.Skin.SkinSize ?? SkinSize.L);
    }

    protected override Node Layout() => Box(0, 0, _icon = Icon(size: IconSize).At(Anchor.Center));

    protected override void OnUpdate()
    {
        // Destroying the node ends this icon for good, so nothing below may run after it. In a
        // race a dead target keeps its icon.
        if (Target is { IsDead: true } && !IngameService.CurrentGameMode.IsRace())
        {
            Node.Destroy();
            return;
        }

        base.OnUpdate();
        if (Target.IfAlive() is not { } chara)
            return;

        // Half the name's width moves the icon left, and each mark moves it back right: a
        // NameWidth of 100 with one mark gives 0.87 - 1.75 = -0.88. With an empty name the offset
        // stays as it was.
        if (chara.CharaName.Length > 0)
            Offset = Offset with { X = CalcPlayerAttributeIconOffset(chara) - chara.NameWidth * NameRate / 2 };
        SwitchIconTimer(chara);
    }

    private static float CalcPlayerAttributeIconOffset(PlayerChara chara) =>
        (chara.IsOfficial ? MarkWidth : 0) + (chara.MyPhotonView?.Owner?.GetIsFriendMatchPlayer() == true ? MarkWidth : 0);

    private void SwitchIconTimer(PlayerChara chara)
    {
        // The timer starts at zero, so the first update with time passed picks a status at once. A
        // status that ends while shown stays until the next switch.
        _switchIconTimer -= Time.Delta;
        if (_switchIconTimer >= 0)
            return;

        _switchIconTimer = SwitchSeconds;
        _currentShowType = chara.PassiveStatus.NextActiveStatus(_currentShowType);
        SetIconImage(_currentShowType);
    }

    /// <summary>
    /// None hides the image and skips the sprite lookup, leaving the last sprite assigned.
    /// </summary>
    private void SetIconImage(PassiveStatusType type)
    {
        _icon.Enabled = type != PassiveStatusType.None;
        if (_icon.Enabled)
            _icon.Sprite = Art.Sprite($"{ResourcesData.PathTextures}Ingame/UserIcon/{type.ObtainIcon()}");
    }
}
