namespace Torvane0.Ingame;

partial class PlayerChara
{
    public const int MonsterTemplateId = 0;
    public const int HumanTemplateId = 2;

    private OverrideSprite _overrideSprite = null!;
    private Node _view = null!;
    private Node _figure = null!;

    public static IEnumerable<Template> CharaTemplates =>
    [
        TemplateOf(MonsterTemplateId, HumanOrBlue.Blue),
        TemplateOf(HumanTemplateId, HumanOrBlue.Human),
    ];

    // The view stands the picture on its cell and tilts it in 3D, the figure sizes it, and the clips move the body.
    protected override Node Layout()
    {
        var firstSkin = new SkinEntity(IsBlueTeam, prefabId: 1, IsBlueTeam ? SkinSize.L : SkinSize.M);
        _view = new Node("View", _figure = new Node("Figure", new Node("Body").With(new SpriteRenderer())));
        _overrideSprite = _view.AddComponent(new OverrideSprite { Sheet = Art.Sheet(firstSkin.SpriteSheetPath()), Flickers = IsBlueTeam });
        return new Node("Chara", _view).Animated(CharaClips.All);
    }

    private static Template TemplateOf(int id, HumanOrBlue team) =>
        new(CharaPrefabExtension.ObtainPath(id), () => Node.Create(new PlayerChara { Team = team }).Node, BuiltIn: true);
}
