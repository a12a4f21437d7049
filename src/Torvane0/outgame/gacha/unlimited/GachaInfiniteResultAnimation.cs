/*
 * Shows one of two sets of marks over the result of a draw, with a matching sound. Refresh runs at
 * the start, and again when the player goes on to the tally; by then the mode is no longer
 * InfiniteNow, so both sets are hidden and no sound is played.
 */
namespace Torvane0.Outgame;

/// <summary>Stamps the result of a running play with whether the blank has ended it.</summary>
public sealed class GachaInfiniteResultAnimation : Component
{
    /// <summary>
    /// The mark stays out of sight until 0.15, then shrinks from 2.6 times its size to 1 at 0.5,
    /// while it is fully opaque by 0.3.
    /// </summary>
    private static readonly Clip Stamp = new Clip("Stamp", 0.5f, Ease.OutBack)
        .Scale("", (0.15f, 2.6f), (0.5f, 1f)).Alpha("", (0.15f, 0f), (0.3f, 1f, Ease.Linear)).Angle("", -12, 3);

    private List<Node> _withHazures = null!;
    private List<Node> _withoutHazures = null!;

    public void Refresh()
    {
        var (isInfinite, withHazure) = (InfiniteGacha.Mode == GachaResultMode.InfiniteNow, GachaService.HasResultContainsHazure);
        _withHazures.ForEach(mark => mark.Active = isInfinite && withHazure);
        _withoutHazures.ForEach(mark => mark.Active = isInfinite && !withHazure);
        if (isInfinite)
            GAM.I?.PlaySeAsync(withHazure ? "se_gameover" : "se_dravikfive").Forget();
    }

    protected override Node Layout()
    {
        _withHazures = [Mark(Outlined("ハズレ…ここで終了", Theme.TextHuge).Tinted(Theme.Flame))];
        _withoutHazures = [Mark(GoldText("セーフ！まだ引ける")), Node.Create(new Confetti { KeepsFalling = false }).Hidden()];
        return FullScreen([.. _withoutHazures, .. _withHazures]);
    }

    protected override void OnStart() => Refresh();

    private static Node Mark(Label text) => text.At(Anchor.Center, 0, 408).With(new Animator(Stamp)).Hidden();
}
