/*
 * Runs the scene of the running game. OnCreate resets the services, builds the stage and connects
 * the jump button; OnStart then either plays the countdown or marks it as completed at once. The
 * stage comes in through static state that the menu fills before loading the scene: the map id in
 * DebugService.Run and the season's row in RunGameService.MapData.
 */
namespace Torvane0.Run.Ingame;

/// <summary>The scene of the running game: it loads the stage, counts down and passes the player's taps to the runner.</summary>
[Scene(nameof(SceneType.Run))]
public sealed partial class RunGameController : Component
{
    private const int SnowWeather = 1;

    private static readonly SceneRef<RunCharaController> Human = new();

    public static RunCharaController? MyChara { get => Human.Value; set => Human.Value = value; }

    /// <summary>What editor builds start every run with.</summary>
    public static DebugParams EditorDebug { get; set; }

    /// <summary>
    /// The map's own colour wins, then that of its group. With neither, the background is black in
    /// production and blue elsewhere.
    /// </summary>
    public static Color GetBgColor() => RunGameService.MapData.Data switch
    {
        { bg_color_code.Length: > 0 } map => map.BgColor(),
        { } map when RunGameService.GroupOf(map) is { } group => group.BgColor(),
        _ => ApplicationExtension.IsPrd ? Color.Black : Color.Blue,
    };

    public void Jump() => MyChara?.Jump();

    protected override void OnCreate()
    {
        PM.I.CurRenderMode = DrawSpace.Overlay;
        GAM.I?.PlayBGMAsync("bgm_normal", BgmType.Run, Lifetime).Forget();
        IngameService.Init();
        IngameCharaService.Init();
        InitMap();
        _jumpButton.Down.AddListener(_ => Jump());
        // This has to come before OnStart, which reads CanSkipStartCountDown.
        if (ApplicationExtension.IsEditor)
            EditorDebug.Apply();
        if (ApplicationExtension.CanShowDebugTools)
            Node.Create<RunGameDebugController>();
    }

    protected override void OnStart()
    {
        PlayerDatas.ReloadAudioVolume();
        IngameService.HasCompletedCountDown = DebugService.Run.CanSkipStartCountDown;
        if (!IngameService.HasCompletedCountDown)
            ShowCountDown(Lifetime).Forget();
    }

    private void InitMap()
    {
        // ForcedMapId is also how the menu passes on the chosen stage, not just a debug setting.
        // An id of 0 or less loads map 1. If the template is missing, background and snow are
        // skipped as well.
        if (MWResourceLoad.Load<Template>(RunMapController.PathOf(Math.Max(DebugService.Run.ForcedMapId, 1))) is not { } map)
            return;
        map.Instantiate(Node);
        Camera.Main?.Background = GetBgColor();
        if (RunGameService.MapData.Data is { } row && RunGameService.GroupOf(row) is { weather_id: SnowWeather })
            PrefabsType.IngameSnow.InstantiateThis();
    }

    private async Task ShowCountDown(CancellationToken cancellationToken)
    {
        // If the wait is cancelled because the scene goes away, the exception skips the next line
        // and the countdown stays uncompleted.
        await SideView.CountDownAsync(PrefabsType.StartRunCountDown, _safeArea, cancellationToken);
        IngameService.HasCompletedCountDown = true;
    }

    /// <summary>Switches for trying stages out. One that is off leaves the debug menu's choice alone.</summary>
    public readonly record struct DebugParams(
        bool CanSkipStartCountDown, bool IsInvincible, bool IsWallThrough, RunResultType ResultOnLaunch, int InitialCoin)
    {
        public void Apply()
        {
            if (ResultOnLaunch != RunResultType.None)
                DebugService.Run.ResultOnLaunch = ResultOnLaunch;
            // The coins are overwritten on each call, even with 0, while the flags below can only
            // be switched on here, never off.
            RunGameService.Coin = InitialCoin;
            DebugService.Run.IsInvincible |= IsInvincible;
            DebugService.Run.IsWallThrough |= IsWallThrough;
            DebugService.Run.CanSkipStartCountDown |= CanSkipStartCountDown;
        }
    }
}
