/*
 * Shows a short notice with a picture and a line of text, both chosen by the notice type. Init
 * needs the image and label that Layout creates.
 */
namespace Torvane0.Ingame;

/// <summary>Tells the team, for a moment, of a step towards the escape.</summary>
public sealed class PopupDravikFiveNotify : PassingNotice
{
    private Image _thumbnail = null!;

    /// <summary>
    /// The member names double as texture file names in Init, so renaming one means renaming its
    /// picture.
    /// </summary>
    public enum NotifyType
    {
        Valve,
        GatePanel,
        Revive,
    }

    public static string Path() => $"{DirectoryType.Prefabs}/Ingame/PopupDravikFiveNotify";

    public void Init(NotifyType type)
    {
        _thumbnail.Sprite = Art.Sprite($"Textures/Ingame/Escape/{type}");
        _Description.Text = type.Description();
    }

    /// <summary>
    /// The canvas group lets touches through, so play goes on beneath the notice.
    /// </summary>
    protected override Node Layout() => FullScreen(
        Pill(_thumbnail = Icon(size: 80), _Description = GoldText(size: Theme.TextTitle)).Padded(32, 8).Tall(104).Named("Wrapper")
            .At(Anchor.Center, y: NoticeY))
        .With(new CanvasGroup { BlocksRaycasts = false }).With(new Animator(Motion.PopupShow, Motion.PopupHide));
}
