/*
 * Provides the headline banner shown on a win. All creates one title per type with only Normal
 * visible, GetWinTextType tells which type fits the match, and Refresh then fills in the wording
 * from GetText. The choice of banner and the choice of words are separate switches over the same
 * match state, so a new mode may need an arm in both.
 */
namespace Torvane0.Ingame.Result;

/// <summary>The families of win title.</summary>
public enum WinTextType
{
    Normal,
    Daily,
    April,
    Tower,
    DravikFive,
    Gati,
    Wolf,
}

/// <summary>The headline of a win. The screen holds one of each type and shows the one that fits.</summary>
public sealed class WinTitleText(WinTextType type, string emblem, string text = "") : Component
{
    private Label _text = null!;
    /// <summary>
    /// Created only for the Normal type and null for the others.
    /// </summary>
    private Node? _subtitle;

    public WinTextType Type => type;

    public static Node?[] All() =>
    [
        Node.Create(new WinTitleText(WinTextType.Normal, "Icons/Menu/Crown", "RESULT")),
        Node.Create(new WinTitleText(WinTextType.Daily, "Icons/Menu/Chest", "FINISH!")).Hidden(),
        Node.Create(new WinTitleText(WinTextType.April, "Star")).Hidden(),
        Node.Create(new WinTitleText(WinTextType.Tower, "Icons/Mode/Tower")).Hidden(),
        Node.Create(new WinTitleText(WinTextType.DravikFive, "Icons/Menu/Exit")).Hidden(),
        Node.Create(new WinTitleText(WinTextType.Gati, "Icons/Menu/Crown")).Hidden(),
        Node.Create(new WinTitleText(WinTextType.Wolf, "Icons/Mode/Wolf")).Hidden(),
    ];

    /// <summary>
    /// The first matching arm wins, so the dot mode of the result matters only when none of the
    /// match flags above applies. A run borrows the Gati banner.
    /// </summary>
    public static WinTextType GetWinTextType(CopiedBattleResultEntity entity) => entity switch
    {
        _ when ThisMatch.IsRun || ThisMatch.IsGati => WinTextType.Gati,
        _ when ThisMatch.IsFive => WinTextType.DravikFive,
        _ when ThisMatch.IsWeekday => WinTextType.Daily,
        _ when ThisMatch.IsWolf => WinTextType.Wolf,
        _ when ThisMatch.IsTower => WinTextType.Tower,
        _ => entity.IsDotMode ? WinTextType.April : WinTextType.Normal,
    };

    /// <summary>Empty where the title keeps its own text.</summary>
    public static string GetText() => ThisMatch.Mode switch
    {
        _ when ThisMatch.IsTower => TowerService.ResultTitle,
        _ when ThisMatch.IsOfflineOnly => "",
        _ when ThisMatch.IsRace || ThisMatch.IsRun => "GOAL",
        VorgelGameMode.DravikFive => "生存成功",
        VorgelGameMode.Wolf => ThisMatch.IsOnWolfSide ? "ヴォルゲの勝利" : "人間の勝利",
        _ when ThisMatch.IsInfected => $"{ThisMatch.KillCount}人",
        _ => MasterDatas.List<SkinChangeEntity>().Get(MatchRoomService.CurSkinChangeId).Title is { Length: > 0 } title ? title : "ドラヴィク",
    };

    public void Refresh(CopiedBattleResultEntity entity)
    {
        // An empty text leaves the constructor's wording, such as FINISH!, in place. Line breaks
        // become spaces because the banner has room for one line: "A\nB" is shown as "A B".
        if (GetText() is { Length: > 0 } title)
            _text.Text = title.Replace('\n', ' ');
        // Marks a survivor of a survival match; a player who ended up infected does not get it.
        _subtitle?.SetActive(ThisMatch.IsSurvival && !entity.IsInfectionUser);
    }

    protected override Node Layout() => Box(
        640, 128,
        Picture("UI/Result/Banner", 624, 128).At(Anchor.Center, 0, -6),
        Icon(emblem, 56).At(Anchor.Top, 0, 26).With(new Animator(Motion.Pulse)).With(new RunResultLogo()),
        _text = Headline(text),
        type == WinTextType.Normal ? _subtitle = Chip("LAST SURVIVOR", Theme.Rim).Tall(28).At(Anchor.Bottom).Hidden() : null)
        .At(Anchor.Center);

    // The tower's titles carry size tags for a far larger headline, so all are set large and scaled onto the banner.
    private static Label Headline(string text)
    {
        // After scaling by 0.62, the 720 by 124 box covers about 446 by 77, which fits inside the
        // 624 by 128 banner. Size tags in the text shrink by the same factor.
        var label = GoldText(text, 96).Sized(720, 124).At(Anchor.Center);
        label.Node.LocalScale = new Vector3(0.62f, 0.62f, 1);
        return label;
    }
}
