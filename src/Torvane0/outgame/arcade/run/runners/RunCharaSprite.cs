/*
 * Draws a runner and picks the skins for the human and the monsters. The two skin methods are
 * called by RunCharaController when it is created, and the result reaches this component through
 * Data. Layout makes the pieces that the base class animates, and OnUpdate decides whether that
 * animation runs.
 */
using Torvane0.CharaSprite;

namespace Torvane0.Run.Ingame;

/// <summary>The picture of a runner, and the choice of its skin.</summary>
public sealed class RunCharaSprite(SideViewOrder order) : BaseCharaSprite
{
    private const int DefaultSkinId = 1;
    private const float WalkCycleSeconds = 0.4f;

    private static readonly string[] SlotNames = ["Enemy1", "Enemy2", "Enemy3"];

    /// <summary>The owned skin with the highest bonus in this season, in the form that the player uses.</summary>
    public static SkinEntity GetHumanSkin()
    {
        // With owned rates 10, 20 and 20, the two skins at 20 form the top group and one is drawn
        // at random. With no owned bonus skin MaxBy gives null, which leads to the default skin.
        var best = (MasterDatas.FirstUnlocked<RunEntity>()?.Bonuses() ?? [])
            .Where(bonus => !SkinService.IsNewSkin(bonus.skin_id))
            .GroupBy(RunBonus.OwnedRate)
            .MaxBy(tied => tied.Key)?.GetRandom();
        return best is null
            ? SkinService.GetSkin(DefaultSkinId)
            : SkinService.GetSkin(SkinService.GetSkinIdInUseWithPlayerSkin(SkinService.GetPlayerSkin(best.skin_id)));
    }

    public static SkinEntity GetBlueSkin(string objectName)
    {
        var ids = RunGameService.MapData.Group?.enemy_skin_ids.IntArray() ?? [];
        // Counts the slot names before the one found: a name with Enemy2 gives 1, the second id. A
        // name without a slot gives 3, past the three slots.
        var slot = SlotNames.TakeWhile(name => !objectName.Contains(name, StringComparison.Ordinal)).Count();
        return SkinService.GetBlueSkin(ids.ElementAtOrDefault(slot));
    }

    protected override Node Layout()
    {
        _defaultLifeTime = WalkCycleSeconds;
        // One piece for each type before End, in enum order, so a type's number is its index.
        _sprites = [.. Enumerable.Range(0, (int)CharaSpriteType.End).Select(_ => SideView.Piece(null, order))];
        return new Node("Sprite", [.. _sprites]);
    }

    protected override void OnUpdate()
    {
        if (Data.Value.Chara is not { } chara)
            return;
        // When the human dies the others freeze in their standing pose, while a dead runner keeps
        // its own animation.
        if (IngameService.HasCompletedCountDown && (chara.HasDead || RunGameController.MyChara is not { HasDead: true }))
            base.OnUpdate();
        else
            RefreshActive(CharaSpriteType.Stand);
    }
}
