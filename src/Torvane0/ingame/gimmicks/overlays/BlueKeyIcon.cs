/*
 * Shows a key icon for a target holding one or two keys. Refresh first sets the parent's
 * visibility from CanShow, then loads a new picture only if the count has changed.
 */
namespace Torvane0.Ingame;

/// <summary>The one or two keys that a character carries, beside its name. It shows and hides its parent.</summary>
public sealed class BlueKeyIcon : BaseRefresher
{
    private const string kQuellin = "Quellin";
    private const string kBlue = "Blue";

    private ImageRefresher _icon = null!;
    private int _shownCount;

    public PlayerChara? Target { get; set; }

    public bool CanShow() =>
        Target is { IsAlive: true, BlueKeyCount: 1 or 2 } chara
        && (IngameCharaService.IsWatchModeNow || (chara.IsVisible && !chara.IsDead));

    public override void Refresh()
    {
        Node.Parent?.SetActive(CanShow());
        // Leaving before _shownCount is stored means that a refresh without a valid map is tried
        // again later. Going from 1 key to 0 and back to 1 reloads nothing, as the picture still
        // fits.
        if (Target?.BlueKeyCount is not ((1 or 2) and int count) || count == _shownCount || IngameService.CurMapId < 1)
            return;

        _shownCount = count;
        _icon.Refresh($"{ResourcesData.StastusIconPath}Icon{(IngameService.CurMapEntity.IsQuellin() ? kQuellin : kBlue)}Key{count}");
    }

    protected override Node Layout() => Icon(size: 32).With(_icon = new ImageRefresher()).Node;
}
