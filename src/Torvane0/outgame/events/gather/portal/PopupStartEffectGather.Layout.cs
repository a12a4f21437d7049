/*
 * Lays out the opening of a medal event: falling medals behind, the logo and name plate in front,
 * and a backdrop kept in _bg for the popup's start code to sort. The entrance clip finds its
 * targets by node path, so Logo and Name must keep the names given in Layout. Each medal derives
 * its size, speed, start height and turn from its index, so the pattern is the same on each
 * showing.
 */
namespace Torvane0.Outgame.Gather;

partial class PopupStartEffectGather
{
    private const int FallingMedals = 10;

    /// <summary>
    /// The name plate stays at scale 0 until 0.6 seconds and reaches full size at 1.2, so it
    /// follows the logo, which is done at 0.7.
    /// </summary>
    private static readonly Clip Entrance = new Clip(ShowStateName, 1.2f, Ease.OutQuad)
        .Alpha("", (0f, 0f), (0.25f, 1f))
        .Scale("Wrapper/Logo", (0f, 0f), (0.7f, 1f, Ease.OutBack))
        .Scale("Wrapper/Name", (0f, 0f), (0.6f, 0f), (1.2f, 1f, Ease.OutBack));

    private Node _bg = null!;

    protected override Node Layout()
    {
        var frame = PopupFrame(FullScreen(
            FullScreen([.. Enumerable.Range(0, FallingMedals).Select(FallingMedal)]),
            Showcase(Node.Create<StartEffectGatherImage>().Sized(520, 360), 640).Named("Logo").At(Anchor.Center, 0, 120),
            Column(Ribbon(_Title = Heading()).Wide(560), GoldText("イベント開催！"), Outlined("メダルを集めて 報酬を手に入れよう"))
                .Named("Name").At(Anchor.Center, 0, -230)), Color.Clear);
        _bg = Backdrop("Backgrounds/Menu").Named("Bg");
        frame.Add(_bg);
        frame.GetComponent<Animator>()!.With(Entrance);
        return frame;
    }

    private static Node FallingMedal(int index)
    {
        // The remainders scatter the medals without randomness: index 3 gives 21 % 5 = 1 and 9 % 4
        // = 1, so it falls for 2.75 seconds from a height of 800.
        var (seconds, above) = (2.4f + index * 7 % 5 * 0.35f, 640f + index * 3 % 4 * 160);
        var fall = new Clip("Fall", seconds).MoveY("", above, -640).Angle("", 0, index % 2 == 0 ? 240 : -240).Looping();
        var medal = GatherKit.Medal(48 + index % 3 * 16).At(Anchor.Center, 0, above).With(new Animator(fall));
        // Centres the columns 64 apart: index 0 sits at -288 and index 9 at 288.
        return Box(0, 0, medal).At(Anchor.Center, (index - (FallingMedals - 1) / 2f) * 64);
    }
}
