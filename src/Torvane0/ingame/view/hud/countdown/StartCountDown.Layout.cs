/*
 * Builds the node tree and the single timed clip for each variant of the countdown. Each prefab
 * method supplies a title and extra headings to Build, which adds the numerals and the final shout
 * and puts all their keyframes and sound events on one clip. Headings that depend on the match are
 * laid out together, some of them hidden, and ChooseHeadings later switches them by node name, so
 * the names here must match the ones it looks for.
 */
namespace Torvane0.Ingame;

partial class StartCountDown
{
    private const int Counts = 3;
    private const float Intro = 0.5f;
    private const float Beat = 0.8f;
    /// <summary>
    /// The intro and three beats: 0.5 + 3 * 0.8 = 2.9 seconds.
    /// </summary>
    private const float GoAt = Intro + Counts * Beat;
    /// <summary>
    /// The shout gets the last 0.7 seconds, so the clip ends at 3.6.
    /// </summary>
    private const float Length = GoAt + 0.7f;
    private const float BandY = 312;

    [Prefab(PrefabsType.StartCountDown)]
    private static Node Standard() => Build(
        "生き残れ！",
        Title("TextReadyDravikFive", $"{DravikFiveService.FullEscape}人で脱出せよ！").Hidden(),
        Logo("TextReadyDravikFiveLogo", "Icons/Mode/DravikFive").Hidden(),
        Logo("TextReadyGatiLogo", "Icons/Mode/Gati").Hidden());

    [Prefab(PrefabsType.StartCountDownBlueKey)]
    private static Node BlueKey() => Build("青カギまつり", Logo("Logo", "Textures/TreasureItem/BlueKey"));

    [Prefab(PrefabsType.StartCountDownDailyEvent)]
    private static Node DailyEvent() => Build("曜日イベント開催中", Logo("Logo", "Icons/Mode/Weekday"));

    [Prefab(PrefabsType.StartRaceCountDown)]
    private static Node Race() => Build("旗を取ってゴールへ！", Logo("Logo", "Icons/Mode/Race"));

    [Prefab(PrefabsType.StartGPRaceCountDown)]
    private static Node GrandPrix() => Build("グランプリ決勝", Logo("Logo", "Icons/Mode/RaceGP"));

    [Prefab(PrefabsType.StartRunCountDown)]
    private static Node Running() => Build("ゴールまで走れ！");

    [Prefab(PrefabsType.StartJumpCountDown)]
    private static Node Jumping() => Build("てっぺんを目指せ！", Logo("Logo", "Outgame/Jump/Icon"));

    /// <summary>
    /// Both roles take the same place, so only one may be active; the human one stands until
    /// ChooseHeadings knows the player's side.
    /// </summary>
    [Prefab(PrefabsType.StartCountDownWolf)]
    private static Node Wolf() => Build(
        "正体を見破れ！",
        Role("TextReadyWolfLogoHuman", "Icons/Menu/Human", "あなたは人間", Theme.Amber),
        Role("TextReadyWolfLogoEnemy", "Icons/Menu/Monster", "あなたはヴォルゲ", Theme.Flame).Hidden());

    private static Node Build(string title, params Node[] extras)
    {
        Node[] banner =
        [
            Sliced("UI/Hud/Band").Across(Anchor.Center, 120, BandY),
            Title("TextReady", title),
            Title("TextReadyApril", "レトロ モード").Hidden(),
            .. extras,
        ];
        // Counts down as the index goes up: 0, 1, 2 become 3, 2, 1.
        Node[] numbers = [.. Enumerable.Range(0, Counts).Select(i => Numeral(Counts - i))];
        Node[] go = [Shout("GO", "GO!"), Shout("GOApril", "ゴー！").Hidden()];

        // The go signal is set here once and not in the loop over the shouts, where two shouts
        // would play it twice.
        var clip = new Clip("Show", Length, Ease.OutQuad).Event<StartCountDown>(GoAt, self => self.PlayGoSignal());
        // Hidden parts get keyframes as well, so whichever headings are chosen later fade in and
        // out with the rest.
        foreach (var part in banner)
            clip.Alpha(part, (0f, 0f), (0.25f, 1f), (GoAt, 1f), (GoAt + 0.2f, 0f));

        // The numerals start at 0.5, 1.3 and 2.1 seconds, each with its own sound. Each one fades
        // out just as the next begins, and the last is gone at 2.9, when the shout starts.
        foreach (var (i, number) in numbers.Index())
            Stamp(clip, number, Intro + i * Beat, Beat).Event<StartCountDown>(Intro + i * Beat, self => self.PlayCountDownSignal());

        foreach (var shout in go)
            Stamp(clip, shout, GoAt, Length - GoAt);

        return FullScreen([.. banner, .. numbers, .. go]).With(new Animator(clip)).With(new BaseAnimator()).With(new StartCountDown());
    }

    /// <summary>
    /// Pops a node in large, settles it and fades it out within its slot. The first numeral, at 0.5
    /// for 0.8 seconds, is opaque from 0.58 to 1.1, reaches normal size at 0.72 and is gone at 1.3.
    /// The key at time 0 keeps it invisible until its turn. A slot must last longer than 0.22
    /// seconds, or the scale keys fall out of order.
    /// </summary>
    private static Clip Stamp(Clip clip, Node target, float at, float seconds) => clip
        .Alpha(target, (0f, 0f), (at, 0f), (at + 0.08f, 1f), (at + seconds * 0.75f, 1f), (at + seconds, 0f))
        .Scale(target, (at, 1.7f), (at + 0.22f, 1f, Ease.OutBack), (at + seconds, 0.92f));

    private static Node Title(string name, string text) => GoldText(text).Named(name).Sized(560, 80).At(Anchor.Center, 0, BandY);

    private static Node Logo(string name, string icon) => Icon(icon, 112).Named(name).At(Anchor.Center, 0, BandY + 100);

    private static Node Role(string name, string icon, string text, Color color) =>
        Hud.Plate(Icon(icon, 64), Outlined(text, Theme.TextTitle).Tinted(color)).Sized(408, 80).Named(name).At(Anchor.Center, 0, -104);

    private static Node Numeral(int number) =>
        Box(136, 136, Sliced("UI/Hud/CountRing").Filling(), GoldText($"{number}", 84).At(Anchor.Center, 0, 2)).At(Anchor.Center, 0, 184);

    private static Node Shout(string name, string text) =>
        Box(0, 0, Rays(420), GoldText(text, 136).At(Anchor.Center)).Named(name).At(Anchor.Center, 0, 208);
}
