namespace Torvane0.Jump;

public readonly record struct JumpFloorData(bool IsBroken);

/// <summary>Something to bounce on, whose top is at its node. A breaking one carries a single bounce.</summary>
public sealed class JumpFloor(string picture, float width, bool breaks = false) : Component
{
    public const string Tag = nameof(JumpFloor);
    public const string Plain = "Outgame/Jump/Floor";

    /// <summary>More than the character falls in one step.</summary>
    private const float Thickness = 0.3f;

    private SpriteRenderer _plank = null!;

    public ReactiveProperty<JumpFloorData> Data { get; } = new(new(breaks));

    /// <summary>A floor that neither moves nor breaks looks like the sky that it hangs in.</summary>
    public void SuitHeight()
    {
        if (picture == Plain)
            _plank.Sprite = Art.Sprite(Plain + JumpBgSpriteManager.NameAt(Node.Position.Y));
    }

    public void InjectPlayer(JumpPlayer? player)
    {
        if (player is not null && Data.Value.IsBroken)
            player.Data.Where(data => data.LastJumpCollider?.Node == Node).Take(1).Subscribe(_ => Break()).AddTo(this);
    }

    public void Break()
    {
        SideView.Burst(Node.Position, Theme.Rose, count: 14);
        GAM.I?.PlayOneShotSeAsync("se_jump_break").Forget();
        Node.Destroy();
    }

    protected override Node Layout()
    {
        _plank = SideView.Piece(picture == Plain ? Plain + JumpBgSpriteManager.NameAt(0) : picture, SideViewOrder.Ground);
        (_plank.Fill, _plank.Size) = (SpriteFill.Sliced, _plank.Sprite!.Size with { X = width });
        return new Node(Tag, _plank) { Tag = Tag }
            .With(new BoxCollider { Size = new Vector2(width, Thickness), Offset = new Vector2(0, -Thickness / 2) });
    }
}
