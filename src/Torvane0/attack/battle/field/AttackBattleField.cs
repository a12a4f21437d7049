using GIE;

namespace Torvane0.Outgame;

/// <summary>The battle as one piece of a screen: a world with its own camera behind the screen, and all that hangs over it.</summary>
public sealed class AttackBattleField : Component
{
    public const string CoinItem = "coin";
    public const float PixelsPerUnit = 48;

    /// <summary>Where the party is kept on the screen.</summary>
    public static readonly Vector2 PartyOnScreen = new(244, Screen.Height - 410);

    /// <summary>Behind the out-game's camera, which so never sees it.</summary>
    private const float WorldDepth = -100;

    private const float Top = -Theme.HeaderHeight - 8;

    private Node? _world;
    private Item _coins = null!;

    /// <summary>The parent of cut-ins and result panels.</summary>
    public Node Stage { get; private set; } = null!;

    protected override Node Layout()
    {
        var coin = Node.Create(new GetItem("Icons/Reward/AttackCoin"));
        Stage = FullScreen().Named("Stage");
        _coins = new() { mItemName = CoinItem, mItemTemplate = coin, mItemToWhere = Stage };
        return FullScreen(
            Stage,
            new Node("Floating") { Tag = FloatingUI_ScreenSpaceCamera.CanvasTag }.Filling(),
            Node.Create<AttackStageStats>().At(Anchor.Top, 0, Top),
            Node.Create<AttackChallengeToBoss>().At(Anchor.Top, 0, Top),
            Node.Create(new AttackBossTimeSlider(AttackBossTimeType.Normal)).At(Anchor.Top, 0, Top - 112),
            Node.Create(new AttackBossTimeSlider(AttackBossTimeType.AllOutWar)).At(Anchor.TopLeft, 16, Top - 472),
            Node.Create<AttackFinalStageStats>().At(Anchor.Top, 0, Top - 80),
            FullScreen(coin).Named("Coins").With(new GetItemEffect { mGetItem = [_coins] }));
    }

    protected override void OnCreate() => _world = Node.Build(World);

    protected override void OnStart()
    {
        // Only now is the screen in its place: a canvas added sooner would take itself for the outermost.
        _coins.mItemTemplate.Node.Parent!.AddComponent(new CanvasSortOrder(CanvasType.AttackHome));
        _coins.mItemToWhere = Scene.Find<AttackCoinStats>(includeInactive: true) ?? _coins.mItemToWhere;
    }

    protected override void OnDestroy() => _world.IfAlive()?.Destroy();

    private static Node World()
    {
        var camera = new Node("Camera") { LocalPosition = ((Screen.Size / 2 - PartyOnScreen) / PixelsPerUnit).WithZ(-10) }
            .With(new Camera { Lens = Lens.Orthographic(Screen.Height / 2 / PixelsPerUnit), Depth = -1, Background = Theme.Night });
        var party = Node.Create<AttackMyChara>().Holding(camera, Node.Create<AttackBackground>());
        return new Node("AttackWorld", party) { LocalPosition = new(0, 0, WorldDepth) };
    }
}
