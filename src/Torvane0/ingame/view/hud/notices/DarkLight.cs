namespace Torvane0.Ingame;

/// <summary>Darkness with a hole of light round the player, which widens as the map's gimmicks are completed.</summary>
[Prefab(PrefabsType.DarkLightCanvas, BuiltIn = true)]
public sealed class DarkLight : Component
{
    private const float LightDiameter = 1600;
    private const float OpenScale = 3;
    private const float GrowSeconds = 1;

    // The name plates lie between the two, so in the wolf game they give nobody away.
    private const int UnderNames = CanvasController.FloatingOrder - 1;
    private const int OverNames = CanvasController.FloatingOrder + 1;

    private Node _light = null!;
    private Canvas _canvas = null!;
    private Tween? _sequence;

    private static float MinSize => IngameService.CurMapEntity.DarkSizeInfo is [var size, _, ..] ? size : 0.2f;

    private static float SizeDivision => IngameService.CurMapEntity.DarkSizeInfo is [_, var division, ..] ? Math.Max(division, 0.01f) : 2;

    public void Refresh()
    {
        if (IngameService.IsResultShown)
        {
            Node.Destroy();
            return;
        }

        var isWolfGame = ThisMatch.IsWolf;
        _canvas.SortingOrder = isWolfGame ? OverNames : UnderNames;
        var rate = isWolfGame
            ? 0
            : TowerService.SelectedTower?.GameModeType.CalcRateCompletedGimmicks() ?? ThisMatch.Field?.CalcRateCompletedValves() ?? 0;
        if (rate >= 1)
            Open();
        else
            Resize(rate / SizeDivision + MinSize);
    }

    protected override Node Layout()
    {
        // The dark sheet scales with its hole, so it is large enough to cover the screen at the smallest size.
        _light = Box(LightDiameter, LightDiameter, Block(Theme.Shade.WithAlpha(1)).Sized(64 * Screen.Height).At(Anchor.Center))
            .Named("Light").With(new Mask { Shape = Art.Sprite("UI/Hud/Light"), IsInverted = true });
        _canvas = Canvas.Create(nameof(DarkLight), DrawSpace.Camera, UnderNames, _light);
        _canvas.SortingLayer = SortingLayer.UI;
        return _canvas;
    }

    protected override void OnCreate() => this.EveryFrames(60, Refresh);

    private void Open()
    {
        if (_sequence is null && Node.Active)
        {
            _sequence = _light.TweenScale(OpenScale, GrowSeconds).OnComplete(() =>
            {
                SetActive(false);
                _sequence = null;
            });
        }
    }

    private void Resize(float scale)
    {
        SetActive(true);
        if (!IngameService.HasCompletedCountDown)
            _light.LocalScale = new Vector3(scale);
        else if (Vector3.DistanceSquared(_light.LocalScale, new Vector3(scale)) >= 1e-10f)
            _light.TweenScale(scale, GrowSeconds);
    }
}
