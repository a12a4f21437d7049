/*
 * Stands characters in rows of three before one fixed camera, one for each aura template and then
 * three more for a pet, the killed pose and a field of view.
 */
namespace Torvane0.Playtest;

/// <summary>What characters carry, each on an explorer of its own.</summary>
internal static class CharaPages
{
    [Gallery("characters/Attachments", Frames = 90)]
    public static void Attachments(ScriptRun run)
    {
        var camera = new Node("Camera").AddComponent(new Camera { Lens = Lens.Orthographic(7), Background = Color.Hex(0x54487f) });
        camera.Node.Position = new Vector3(3, -4.5f, -10);
        foreach (var (index, effect) in AuraTemplates.All.Index())
        {
            var aura = effect.Instantiate<Aura>(Stand(index, HumanOrBlue.Human).Node);
            (aura.Node.LocalPosition, aura.SortingOrder) = (new Vector3(0.5f, 0.5f, 0), 1);
        }

        // Places 12 to 14 make the fifth row, at y -10.4, so a thirteenth aura would land on the
        // pet's place.
        Stand(12, HumanOrBlue.Human).RefreshPetSkin(1, 1);
        Stand(13, HumanOrBlue.Human).PlayKilledAnimation();
        Node.Create<FieldOfView>().Chara = Stand(14, HumanOrBlue.Blue);
    }

    private static PlayerChara Stand(int index, HumanOrBlue team)
    {
        var chara = Node.Create(new PlayerChara { Team = team });
        chara.Enabled = false;
        chara.PlayStopAnimation(team == HumanOrBlue.Blue ? Direction.Up : Direction.Down);
        // Place 7, for example, is column 1 of row 2, at (2.5, -5.2).
        chara.Node.LocalPosition = new Vector3(index % 3 * 2.5f, index / 3 * -2.6f, 0);
        return chara;
    }
}
