namespace Torvane0.Run.Ingame;

partial class RunCharaController(RunCharaType charaType, RunCharaController.VerocityParameters verocityParams)
{
    /// <summary>A jump clears two cells up or four across, and a second one twice that.</summary>
    public static readonly VerocityParameters HumanPace = new(JumpForceRate: 13.5f, AdditionalGravityRate: 6, Speed: 6, GravityScale: 3);

    /// <summary>By slot: one walks, one runs and one flies.</summary>
    public static readonly VerocityParameters[] MonsterPaces = [new(0, 6, -1.2f, 3), new(0, 6, -3, 3), new(0, 0, -2, 0)];

    /// <summary>What stands on the ground, from the feet.</summary>
    public static readonly Rect BodyBox = new(-0.3f, 0, 0.6f, 1.1f);

    /// <summary>The part of a monster that kills: less than its picture, so that a near miss is a miss.</summary>
    public static readonly Rect HarmBox = new(-0.3f, 0.1f, 0.6f, 0.8f);

    // Narrower than the body, so that a wall does not count as ground.
    private static readonly Rect FootBox = new(-0.24f, -0.08f, 0.48f, 0.16f);

    private readonly RunCharaType _charaType = charaType;
    private readonly VerocityParameters _verocityParams = verocityParams;
    private RigidBody _body = null!;
    private BoxCollider _box = null!;
    private RunCharaTrigger _trigger = null!;
    private RunCharaSprite _sprite = null!;

    protected override Node Layout()
    {
        var isHuman = _charaType == RunCharaType.Human;
        var runner = new Node(
            "Human",
            _sprite = Node.Create(new RunCharaSprite(isHuman ? SideViewOrder.Human : SideViewOrder.Monster)),
            new Node("Foot").With(RunMapController.Area(FootBox)).With(_trigger = new RunCharaTrigger()),
            isHuman ? null : new Node("Harm") { Tag = RunTags.Enemy }.With(RunMapController.Area(HarmBox)));
        runner.Tag = isHuman ? RunTags.Human : "";
        return runner
            .With(_body = new RigidBody { GravityScale = _verocityParams.GravityScale, Group = 1 })
            .With(_box = RunMapController.Area(BodyBox, isSolid: true));
    }
}
