namespace Torvane0.Ingame;

/// <summary>A floating element over a typed target, at a height that suits the size of its skin.</summary>
public abstract class IngameFloatingUI<T> : FloatingUI_ScreenSpaceOverlay where T : Component
{
    private const float MediumHeight = 1.7f;

    protected T _target = null!;

    protected IngameFloatingUI() => Offset = new Vector3(0.5f, MediumHeight, 0);

    public T Target
    {
        get => _target;
        set
        {
            Followed = _target = value;
            Node.Position = value.Node.Position;
        }
    }

    public void RefreshOffset(SkinSize skinSize)
    {
        if (CalcForcedPosY(skinSize) is > 0 and var y)
            Offset = Offset with { Y = y };
    }

    /// <summary>0 keeps the height as it is.</summary>
    public virtual float CalcForcedPosY(SkinSize skinSize) => skinSize switch
    {
        SkinSize.M => MediumHeight,
        SkinSize.L => MasterDatas.GetParam("ingame_status_ypos_l", 2.4f),
        _ => 0,
    };
}
