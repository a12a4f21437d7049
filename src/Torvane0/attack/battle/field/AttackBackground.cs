/*
 * Shows one set of parallax layers at a time, chosen by the wave's background number. Refresh
 * swaps the set only when the number changes, and Layer builds each strip with its own height,
 * drawing order and pace.
 */
namespace Torvane0.Outgame;

/// <summary>The scenery of the current wave, which travels with the party.</summary>
public sealed class AttackBackground : Component
{
    private const int SceneryCount = 6;

    private int _stageBackgroundID;

    public void Refresh(int stageBackgroundID)
    {
        // Zero and negative numbers become 1. The field starts at 0, so the first call is sure to
        // load something.
        var id = Math.Max(1, stageBackgroundID);
        if (id == _stageBackgroundID)
            return;

        _stageBackgroundID = id;
        Node.DestroyChildren();
        MWResourceLoad.Load<Template>(TemplatePath(id))?.Instantiate(Node);
    }

    /// <summary>
    /// Puts the origin at the top left corner of the screen relative to the party, so that Layer
    /// can measure downwards in pixels.
    /// </summary>
    protected override void OnCreate() => Node.LocalPosition =
        (new Vector2(0, Screen.Height) - AttackBattleField.PartyOnScreen).WithZ(0) / AttackBattleField.PixelsPerUnit;

    private static string TemplatePath(int id) => $"{ResourcesData.AttackPath}IngameBg/AttackBg_{id:000}";

    private static IEnumerable<Template> Sceneries() => Enumerable.Range(1, SceneryCount).Select(id => new Template(TemplatePath(id), () =>
        new Node(
            "Scenery",
            Layer(id, "Sky", order: 0, top: 0, pace: 0),
            Layer(id, "Far", order: 1, top: 104, pace: 0.12f),
            Layer(id, "Near", order: 2, top: 224, pace: 0.5f),
            Layer(id, "Ground", order: 3, top: 398, pace: 1))));

    private static Node Layer(int id, string name, int order, float top, float pace) =>
        Node.Create(new AttackBackgroundLayer(Art.Sprite($"Textures/Attack/Bg/{id:000}/{name}"), AttackOrder.Background + order, pace)).Node
            .SetLocalYPosition(-top / AttackBattleField.PixelsPerUnit)!;
}
