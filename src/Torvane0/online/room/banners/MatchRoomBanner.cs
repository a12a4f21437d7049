namespace Torvane0.Online;

/// <summary>Marks a banner of the lobby with the modes that it serves, and builds those that never change.</summary>
public sealed class MatchRoomBanner(params VorgelGameMode[] gameModes) : Component
{
    public IReadOnlyList<VorgelGameMode> GameModes => gameModes;

    public bool Serves(VorgelGameMode mode) => GameModes.Contains(mode);

    /// <summary>A plate with the first mode's picture beside a row of content.</summary>
    public static Node Plate(Color color, VorgelGameMode[] modes, params ReadOnlySpan<Node?> content) => Box(
        592,
        152,
        Sliced("Backgrounds/Banner/Plate").Tinted(color).Filling(),
        Row([Icon($"Icons/Mode/{modes[0]}", 96), .. content]).Gap(12).Padded(28, 16).Filling(),
        Sliced("Backgrounds/Banner/Frame").Filling()).With(new MatchRoomBanner(modes));

    [Prefab(PrefabsType.MatchRoomBannerGati)]
    public static Node Gati() => Plate(Theme.Rose, [VorgelGameMode.Gati], Pitch("ヴォルゲになって戦え！", "最後のひとりがガチドラヴィク"));

    [Prefab(PrefabsType.MatchRoomBannerWolf)]
    public static Node Wolf() => Plate(Theme.Rim, [VorgelGameMode.Wolf], Pitch("この中に人狼がいる…", "会議で見破って追放しよう"));

    [Prefab(PrefabsType.MatchRoomBannerRace)]
    public static Node Race() => Plate(
        Theme.Teal, [VorgelGameMode.Race, VorgelGameMode.RaceGP, VorgelGameMode.RaceGPYosen], Pitch("ゴールを目指せ！", "誰よりも速く駆け抜けよう"));

    public static Node Pitch(string headline, string text) => Column(GoldText(headline, Theme.TextTitle), Outlined(text)).Gap(4).Growing();
}
