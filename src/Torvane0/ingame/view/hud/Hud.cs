namespace Torvane0.Ingame;

/// <summary>What the HUD's widgets share, mostly the pieces of their look.</summary>
internal static class Hud
{
    public const float RowHeight = 44;
    public const float SideWidth = 200;

    /// <summary>Whether the player is in a team of an event that this map counts for.</summary>
    public static bool IsTeamEvent => !ThisMatch.IsOfflineOnly && EventGameService.PlayerEventEntityInOneGame.TeamId > 0;

    /// <summary>A see-through plate round a row. Like everything that only informs, it lets taps through to the pad.</summary>
    public static Node Plate(params ReadOnlySpan<Node?> children) =>
        Plated(Row(children).Gap(4).Padded(new Insets(8, 0, 12, 0)).Sized(SideWidth, RowHeight));

    public static Node Plated(Node group) => group.With(new Image { Sprite = Art.Sprite("UI/Hud/Plate"), RaycastTarget = false });

    /// <summary>A picture beside "count/limit", over a thin bar.</summary>
    public static Node Tally(string icon, Label count, Label limit, Slider bar) => Plated(Box(SideWidth, 64,
        Icon(icon, 48).At(Anchor.Left, 8),
        Row(count, limit.Tinted(Theme.Muted)).Gap(0).Aligned(Anchor.Right).Sized(132, 44).At(Anchor.TopRight, -14, -2),
        bar.Wide(128).At(Anchor.BottomRight, -12, 8)));

    public static SkinSize SizeOf(PlayerChara chara) => chara.Skin?.SkinSize ?? SkinSize.L;
}
