/*
 * Sets up and removes the boss on the extra boss maps. The body hangs on the main camera, while
 * the hands belong to the field and are listed in its BossHands, which is how RemoveBoss finds
 * them again.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private static readonly Vector3 BossBodyPosition = new(0, 4.3f, 0);

    private static readonly (PrefabsType Template, Vector3 Position, bool IsExExOnly)[] BossHandPlaces =
    [
        (PrefabsType.chara_senjukannon_hand_l, new(1.6f, 5, 0), false),
        (PrefabsType.chara_senjukannon_hand_r, new(-1.6f, 5, 0), false),
        (PrefabsType.chara_senjukannon_hand_side_l, new(5, -5, 0), true),
        (PrefabsType.chara_senjukannon_hand_side_r, new(-5, -5, 0), true),
    ];

    private void InitBossIfNeeded()
    {
        if (!MapType.IsExBoss() || Field is not { } field)
            return;

        _bossBody = PrefabsType.chara_senjukannon.InstantiateThis<BossChara>(CommonService.CameraMain);
        _bossBody?.Node.Position = BossBodyPosition;

        // Both stages are generated once, outside the loop, so that all hands share the same pair.
        var normal = MasterDatas.GenerateBossStage(isLastSpurt: false);
        var spurt = MasterDatas.GenerateBossStage(isLastSpurt: true);
        foreach (var (template, position, isExExOnly) in BossHandPlaces)
        {
            // The map is tested first, so the side hands are not even created outside ExEx.
            if ((isExExOnly && MapType != OfflineMapType.ExEx) || template.InstantiateThis<BossHand>(field) is not { } hand)
                continue;

            // A negative x scale mirrors the right hand.
            hand.Node.LocalScale = new Vector3(hand.CurHand == BossHand.HandType.Right ? -1 : 1, 1, 1);
            hand.Node.Position = position;
            (hand.NormalAI, hand.SpurtAI) = (normal, spurt);
            field.BossHands.Add(hand);
        }
    }

    private void RemoveBoss()
    {
        // Nodes that are already gone are skipped, and clearing the list leaves no destroyed hands
        // behind, so a second call does nothing.
        _bossBody.IfAlive()?.Node.Destroy();
        Field?.BossHands.ForEach(hand => hand.IfAlive()?.Node.Destroy());
        Field?.BossHands.Clear();
    }
}
