/*
 * Lays out the tapping gacha's page and, on Refresh, hands one term to its start button, draw
 * button and best-score text.
 */
namespace Torvane0.Outgame;

/// <summary>The page of the tapping gacha.</summary>
[Prefab(PrefabsType.GachaContentRendaGachaHeader)]
public sealed class GachaContentConsecutiveTap : GachaContent
{
    private ButtonConsecutiveTapStart _start = null!;
    private ButtonConsecutiveTapGacha _draw = null!;
    private TextRecordConsecutiveTapCount _record = null!;

    public override void Refresh(GachaTermEntity? gachaTerm)
    {
        base.Refresh(gachaTerm);
        // Layout creates these three, so it has to run first. With a null term the best-score text
        // keeps what it showed before.
        _start.GachaTerm = _draw.GachaTerm = _record.GachaTerm = gachaTerm;
    }

    protected override Node Layout() => Page(
        Well(
                Caption("連打した回数だけガチャが引ける！"),
                Row(Icon("Icons/Menu/Crown"), Line("最高記録"), _record = Node.Create<TextRecordConsecutiveTapCount>(), Outlined("回")).Gap(8))
            .Gap(0).Padded(16, 8).Wide(560),
        Row(_start = Node.Create<ButtonConsecutiveTapStart>(), _draw = Node.Create<ButtonConsecutiveTapGacha>()));
}
